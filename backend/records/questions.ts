import { stores } from './stores'
import type { Allergen, OnboardingQuestion } from './types'

const countEarlier = (ids: (number | string)[]) =>
  Object.fromEntries(ids.map((id, place) => [id, 12 + ((place * 37) % 90)]))

const custom = (
  id: number,
  text: string,
  columnsNumber: number,
  ...answers: string[]
): OnboardingQuestion => {
  const options = answers.map((optionText, index) => ({ id: id * 10 + index + 1, optionText }))
  const earlierVotes = countEarlier(options.map(option => option.id))
  return { id, type: 'custom', text, columnsNumber, isEnabled: true, options, earlierVotes }
}

/** Questions that staff have tried and keep for later. */
const idle = `
How many people live with you? Nobody, One, Two or three, More
How old are your children? Babies, In school, Grown up, I have none
Do you have pets? Dogs, Cats, Others, None
How do you rate your cooking? Beginner, Good enough, Like a chef
How much time do you have to cook? Ten minutes, Half an hour, An hour
What is your budget? Small, Medium, Large
Do you grow anything yourself? Herbs, Vegetables, Fruit, Nothing
Where did you hear of us? Friends, Videos, The store, Other
Which meals do you cook? Breakfast, Lunch, Dinner
How do you shop? In stores, Online, Both
Who shops for groceries? I do, My partner, We take turns
How often do you eat out? Never, Weekly, Daily
Do you follow a diet? No, Vegetarian, Vegan, Other
Which drinks do you buy? Water, Juice, Coffee, Tea
What do you want to eat less of? Sugar, Salt, Seed oils
What do you want to eat more of? Fiber, Protein, Vegetables
Do you bake? Often, Sometimes, Never
Which personal care do you buy? Soap, Toothpaste, Sunscreen
Do you freeze food? Yes, No
How do you plan your meals? For a week, For a day, Not at all
Shall we remind you to scan? Yes, No
`
  .trim()
  .split('\n')

/** The quiz that a new shopper takes, in its order, and what else staff have written for it. */
export const createQuestions = (allergens: Allergen[]): OnboardingQuestion[] => [
  custom(
    300101,
    'What brings you here?',
    1,
    'Eating cleaner',
    'Shopping for my family',
    'Avoiding an allergen',
    'Other',
    'Finding new products',
  ),
  {
    ...custom(300102, 'Where do you shop?', 2),
    type: 'store',
    earlierVotes: countEarlier(stores.map(({ id }) => id)),
  },
  {
    ...custom(300103, 'Which ingredients do you avoid?', 2),
    type: 'allergen',
    earlierVotes: countEarlier(allergens.map(({ id }) => id)),
  },
  custom(300104, 'Who do you cook for?', 2, 'Myself', 'Two of us', 'A family', 'A crowd'),
  ...idle.map((line, place) => {
    const [text = '', answers = ''] = line.split(/(?<=\?) /)
    return { ...custom(300_105 + place, text, 2, ...answers.split(', ')), isEnabled: false }
  }),
]
