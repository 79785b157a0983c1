import { getPickerUsers } from './pickerUsers'

test('people are listed by their whole name, or by what else is known of them, after everybody', () => {
  const users = [
    { id: 1, firstname: 'Ines', lastname: 'Marlow', email: 'ines@work.example' },
    { id: 2, firstname: 'Ravi', lastname: '', email: 'ravi@work.example', username: 'ravi' },
    { id: 3, username: 'amara' },
  ]
  expect(getPickerUsers(users)).toEqual([
    { label: 'Filter', value: 0 },
    { label: 'Ines Marlow', value: 1 },
    { label: 'ravi@work.example', value: 2 },
    { label: 'amara', value: 3 },
  ])
  expect(getPickerUsers(undefined)).toEqual([{ label: 'Filter', value: 0 }])
})
