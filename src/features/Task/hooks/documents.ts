import { gql } from "@apollo/client";
import { AssignedUsersFragment } from "@/graphql/documents";
import type {
	SavedTasksDocument,
	TaskCreateDocument,
	TaskCreateWaypointDocument,
	TaskDeleteDocument,
	TaskEditCompletenessDocument,
	TaskEditDocument,
} from "./documents.generated";

export const TASK_CREATE_MUTATION: TaskCreateDocument = gql`
	mutation TaskCreate($clientId: EncodedId, $propertyId: EncodedId, $input: TaskCreateInput!) {
		data: taskCreate(clientId: $clientId, propertyId: $propertyId, input: $input) {
			task {
				id
			}
			userErrors {
				path
				message
			}
		}
	}
`;

/** The tasks in a range of the schedule, or the last ones of all, with what tells them apart. */
export const SAVED_TASKS: SavedTasksDocument = gql`
	query SavedTasks($filter: ScheduledItemsFilter!, $first: Int, $last: Int) {
		scheduledItems(filter: $filter, first: $first, last: $last) {
			nodes {
				... on Task {
					id
					title
					instructions
					startAt
					endAt
					isRecurring
					isComplete
					client {
						id
						name
					}
					property {
						id
					}
					assignedUsers {
						nodes {
							id
						}
					}
				}
			}
		}
	}
`;

export const TASK_EDIT_MUTATION: TaskEditDocument = gql`
		mutation TaskEdit($taskId: EncodedId!, $input: TaskEditInput!) {
			data: taskEdit(taskId: $taskId, input: $input) {
				task {
					id
					title
					instructions
					startAt
					endAt
					allDay
					assignedUsers {
						...AssignedUsers
					}
					isRecurring
					recurrenceSchedule {
						friendly
						calendarRule
					}
				}
				userErrors {
					path
					message
				}
			}
		}
		${AssignedUsersFragment}
	`;

export const TASK_DELETE_MUTATION: TaskDeleteDocument = gql`
	mutation TaskDelete($taskIds: [EncodedId!]!, $deleteFutureRecurring: Boolean!) {
		taskDelete(taskIds: $taskIds, deleteFutureRecurring: $deleteFutureRecurring) {
			deletedTasks {
				__typename
				id
			}
			userErrors {
				message
				path
			}
		}
	}
`;

export const TASK_COMPLETE_MUTATION: TaskEditCompletenessDocument = gql`
	mutation TaskEditCompleteness($taskId: EncodedId!, $completed: Boolean!) {
		data: taskEditCompleteness(taskId: $taskId, completed: $completed) {
			task {
				id
				isComplete
			}
			userErrors {
				path
				message
			}
		}
	}
`;

export const TASK_CREATE_WAYPOINT: TaskCreateWaypointDocument = gql`
	mutation TaskCreateWaypoint($taskId: EncodedId!, $input: TaskWaypointInput!) {
		data: taskCreateWaypoint(taskId: $taskId, input: $input) {
			userErrors {
				path
				message
			}
		}
	}
`;
