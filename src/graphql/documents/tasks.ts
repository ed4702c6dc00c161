/*
 * Loads one task by id with its client, property and assigned users. The query only spreads
 * `TaskDetails`, which brings along the definitions of its nested fragments.
 */
import { gql } from "@apollo/client";
import { ClientPhonesFragment } from "./clients";
import { AssignedUsersFragment, ClientActionItemFragment } from "./people";
import { PropertyActionItemFragment, PropertyAddressFragment } from "./places";
import type { TaskDocument } from "./tasks.generated";

/**
 * Any operation that spreads this must declare `$canViewClients`, as `TASK_QUERY` does. The
 * aliases set the result keys `taskClient` and `taskProperty`.
 */
export const TaskDetailsFragment = gql`
	fragment TaskDetails on Task {
		id
		title
		instructions
		isComplete
		startAt
		endAt
		isRecurring
		recurrenceSchedule {
			friendly
			calendarRule
		}
		allDay
		taskClient: client {
			...ClientActionItem
			phones @include(if: $canViewClients) {
				...ClientPhones
			}
		}
		taskProperty: property {
			name
			...PropertyAddress
			...PropertyActionItem
		}
		assignedUsers {
			...AssignedUsers
		}
	}
	${ClientActionItemFragment}
	${ClientPhonesFragment}
	${PropertyAddressFragment}
	${PropertyActionItemFragment}
	${AssignedUsersFragment}
`;

export const TASK_QUERY: TaskDocument = gql`
	query Task($taskId: EncodedId!, $canViewClients: Boolean!) {
		task(id: $taskId) {
			...TaskDetails
		}
	}
	${TaskDetailsFragment}
`;
