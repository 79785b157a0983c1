import type { RouteProp } from '@react-navigation/native'
import type { CurationRoutes } from '#/staff/curation/routes'
import { EditorScreen } from '#/staff/kit/editor/EditorScreen'
import { AddButton } from '#/staff/kit/fields/AddButton'
import { FieldBlock } from '#/staff/kit/fields/FieldBlock'
import { InputField } from '#/staff/kit/fields/InputField'
import { RadioDropdown } from '#/staff/kit/fields/RadioDropdown'
import { SwitchField } from '#/staff/kit/fields/SwitchField'
import { UnEditableData } from '#/staff/kit/fields/UnEditableData'
import { AnswerRow } from './AnswerRow'
import { questionBody, questionDraftOf } from './bodies'
import { useQuestionEditor } from './useQuestionEditor'

interface Props {
  route: RouteProp<CurationRoutes, 'OnBoardingQuestionDetails'>
}

const columns = [1, 2, 3].map(value => ({ label: String(value), value }))

/** Admins write a question of the quiz for new shoppers. */
export function QuestionScreen({ route: { params = {} } }: Props) {
  const { question, types = [], count = 0 } = params
  const { draft, field, addAnswer, answerProps, frame } = useQuestionEditor('onboarding', {
    id: question?.id,
    start: questionDraftOf(question),
    bodyOf: (held, id) => questionBody(held, id ? { id } : { priorityOrder: count }),
  })
  const { type, options = [], columnsNumber } = draft

  return (
    <EditorScreen {...frame} title={question ? 'Edit Question' : 'Create Question'}>
      <RadioDropdown
        title="Select type of question"
        items={types.map(value => ({ label: value, value }))}
        {...field('type')}
      />
      <InputField placeholder="Question" {...field('text')} />
      {question && <UnEditableData title="Total votes" value={draft.totalVotes ?? 0} light />}
      <FieldBlock
        title="Answers"
        light
        action={
          <AddButton
            title="Answers"
            onPress={addAnswer}
            // Beside what the catalogue offers there is room for one answer, such as "Other".
            disabled={type !== 'custom' && options.some(({ isEditable }) => isEditable)}
          />
        }
      >
        {options.map(answer => (
          <AnswerRow key={answer.id} {...answerProps(answer)} />
        ))}
      </FieldBlock>
      <RadioDropdown
        title="Number of columns"
        items={columns}
        {...field('columnsNumber')}
        value={columns.some(({ value }) => value === columnsNumber) ? columnsNumber : 1}
      />
      <SwitchField label="Active" {...field('isEnabled')} />
    </EditorScreen>
  )
}
