import { useState } from 'react'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import type { PageRequest } from '#/app/store/pagedSteps'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { HeaderSearchForm } from '#/staff/kit/lists/HeaderSearchForm'
import { ListScreen } from '#/staff/kit/lists/ListScreen'
import { useSearchText } from '#/staff/kit/lists/useSearchText'
import { userManagementRoles } from './managedUser'
import { UserCard } from './UserCard'
import { EVERYBODY, getUsersActions } from './userManagement'

const userManagementSortPickerData = [{ label: 'All', value: EVERYBODY }, ...userManagementRoles]

/** Staff find any account of the app and open it. */
export function UserManagementScreen() {
  const navigation = useAppNavigation<'UserManagement'>()
  const { list, load, header } = useUserSearch()

  return (
    <ListScreen
      header={<HeaderSearchForm title="User Management" {...header} />}
      items={list.users}
      paging={list}
      load={load}
      opening="always"
      renderItem={user => <UserCard user={user} onPress={() => navigation.navigate('EditUser', user)} />}
    />
  )
}

const useUserSearch = () => {
  const dispatch = useAppDispatch()
  const list = useAppSelector(state => state.userManagement)
  const [type, setType] = useState(EVERYBODY)

  const loadAnew = (searchText: string, role = type) =>
    dispatch(
      getUsersActions.request({
        ...(searchText ? { isSearching: true } : { isInitialFetching: true }),
        searchText,
        type: role,
      }),
    )

  const [text, setText] = useSearchText(list.searchText, loadAnew)

  return {
    list,
    load: (asked: PageRequest) => {
      // A refresh also searches for a text that was too short or too new to be searched by itself.
      const isOutdated = asked.isRefreshing && text !== list.searchText
      if (asked.isInitialFetching || isOutdated) loadAnew(text)
      else dispatch(getUsersActions.request(asked))
    },
    header: {
      isLoading: list.isInitialFetching || list.isSearching,
      search: {
        placeholder: 'Search for users',
        text,
        onChangeText: setText,
        onCancel: () => {
          setText('')
          loadAnew('')
        },
      },
      sort: {
        sortHeaderText: 'filter by:',
        sortValues: userManagementSortPickerData,
        sortType: type,
        handleSort: (picked: string) => {
          setType(picked)
          loadAnew('', picked)
        },
      },
    },
  }
}
