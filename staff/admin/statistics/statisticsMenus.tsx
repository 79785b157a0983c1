import { type MenuRow, StaffMenu } from '#/staff/kit/StaffMenu'

const employeePerformance: MenuRow = { title: 'Employee Performance', opens: 'EmployeePerformance' }

export const StatisticsPanel = () => (
  <StaffMenu rows={[{ title: 'App Statistics', opens: 'Statistics' }, employeePerformance]} />
)

/** The one tool of managers. */
export const ManagerPanel = () => <StaffMenu rows={[employeePerformance]} />
