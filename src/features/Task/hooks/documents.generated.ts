/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type OccursWithinInput = {
  endAt: string;
  startAt: string;
};

export type ScheduledItemType =
  | 'ASSESSMENT'
  | 'EVENT'
  | 'TASK'
  | 'VISIT';

export type ScheduledItemsFilter = {
  assignedTo?: Array<string> | null | undefined;
  includeUnassigned?: boolean | null | undefined;
  occursWithin?: OccursWithinInput | null | undefined;
  scheduleItemType?: ScheduledItemType | null | undefined;
};

export type TaskCreateInput = {
  allDay?: boolean | null | undefined;
  assignedTo?: Array<string> | null | undefined;
  endAt?: string | null | undefined;
  instructions?: string | null | undefined;
  /** A recurrence rule as defined in RFC 5545. */
  recurrenceRule?: string | null | undefined;
  startAt?: string | null | undefined;
  title: string;
};

/** Missing fields stay unchanged. */
export type TaskEditInput = {
  allDay?: boolean | null | undefined;
  assignedTo?: Array<string> | null | undefined;
  /** Whether to change all later tasks of the series, too. */
  editFutureRecurring?: boolean | null | undefined;
  endAt?: string | null | undefined;
  instructions?: string | null | undefined;
  /** A new rule replaces all later tasks. Null deletes them, so that the series ends with this task. */
  recurrenceRule?: string | null | undefined;
  /** Null removes the task from the schedule. */
  startAt?: string | null | undefined;
  title?: string | null | undefined;
};

export type TaskWaypointInput = {
  accuracy?: number | null | undefined;
  lat: string;
  lng: string;
};

export type TaskCreateMutationVariables = Exact<{
  clientId?: string | null | undefined;
  propertyId?: string | null | undefined;
  input: TaskCreateInput;
}>;


export type TaskCreateMutation = { data: { task: { id: string } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type SavedTasksQueryVariables = Exact<{
  filter: ScheduledItemsFilter;
  first?: number | null | undefined;
  last?: number | null | undefined;
}>;


export type SavedTasksQuery = { scheduledItems: { nodes: Array<
      | { id: string, title: string | null, instructions: string | null, startAt: string | null, endAt: string | null, isRecurring: boolean, isComplete: boolean, client: { id: string, name: string } | null, property: { id: string } | null, assignedUsers: { nodes: Array<{ id: string }> } }
      | Record<PropertyKey, never>
    > } };

export type TaskEditMutationVariables = Exact<{
  taskId: string;
  input: TaskEditInput;
}>;


export type TaskEditMutation = { data: { task: { id: string, title: string | null, instructions: string | null, startAt: string | null, endAt: string | null, allDay: boolean, isRecurring: boolean, assignedUsers: { nodes: Array<{ id: string, name: { full: string } }> }, recurrenceSchedule: { friendly: string, calendarRule: string | null } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type TaskDeleteMutationVariables = Exact<{
  taskIds: Array<string> | string;
  deleteFutureRecurring: boolean;
}>;


export type TaskDeleteMutation = { taskDelete: { deletedTasks: Array<{ __typename: 'Task', id: string }> | null, userErrors: Array<{ message: string, path: Array<string> }> } };

export type TaskEditCompletenessMutationVariables = Exact<{
  taskId: string;
  completed: boolean;
}>;


export type TaskEditCompletenessMutation = { data: { task: { id: string, isComplete: boolean } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type TaskCreateWaypointMutationVariables = Exact<{
  taskId: string;
  input: TaskWaypointInput;
}>;


export type TaskCreateWaypointMutation = { data: { userErrors: Array<{ path: Array<string>, message: string }> } };

export type TaskCreateDocument = TypedDocumentNode<TaskCreateMutation, TaskCreateMutationVariables>;
export type SavedTasksDocument = TypedDocumentNode<SavedTasksQuery, SavedTasksQueryVariables>;
export type TaskEditDocument = TypedDocumentNode<TaskEditMutation, TaskEditMutationVariables>;
export type TaskDeleteDocument = TypedDocumentNode<TaskDeleteMutation, TaskDeleteMutationVariables>;
export type TaskEditCompletenessDocument = TypedDocumentNode<TaskEditCompletenessMutation, TaskEditCompletenessMutationVariables>;
export type TaskCreateWaypointDocument = TypedDocumentNode<TaskCreateWaypointMutation, TaskCreateWaypointMutationVariables>;