/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
/**
 * `phones` is missing when `$canViewClients` is false, while the client's name still arrives; an
 * empty array instead means that no numbers were returned. `recurrenceSchedule` may be null, and
 * so may `calendarRule` inside an existing schedule, so check both levels. Coordinates come as
 * numbers and as strings, but the whole `coordinates` object may be null.
 */
export type TaskDetailsFragment = { id: string, title: string | null, instructions: string | null, isComplete: boolean, startAt: string | null, endAt: string | null, isRecurring: boolean, allDay: boolean, recurrenceSchedule: { friendly: string, calendarRule: string | null } | null, taskClient: { id: string, name: string, secondaryName: string | null, isCompany: boolean, phones?: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }> } | null, taskProperty: { name: string | null, id: string, isBillingAddress: boolean, routingOrder: number | null, address: { id: string, city: string | null, country: string | null, postalCode: string | null, province: string | null, street: string | null, street1: string | null, street2: string | null, geoStatus: string | null, coordinates: { latitude: number, latitudeString: string, longitude: number, longitudeString: string, point: string } | null }, client: { id: string } } | null, assignedUsers: { nodes: Array<{ id: string, name: { full: string } }> } };

export type TaskQueryVariables = Exact<{
  taskId: string;
  /**
   * Controls only the phone numbers. `taskClient` is selected either way and may be null for its
   * own reason.
   */
  canViewClients: boolean;
}>;


/**
 * `task` may be null, so check it before reading fields. After that check the value fits
 * `TaskDetailsFragment`, because the fields are written out here with the same shape.
 */
export type TaskQuery = { task: { id: string, title: string | null, instructions: string | null, isComplete: boolean, startAt: string | null, endAt: string | null, isRecurring: boolean, allDay: boolean, recurrenceSchedule: { friendly: string, calendarRule: string | null } | null, taskClient: { id: string, name: string, secondaryName: string | null, isCompany: boolean, phones?: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }> } | null, taskProperty: { name: string | null, id: string, isBillingAddress: boolean, routingOrder: number | null, address: { id: string, city: string | null, country: string | null, postalCode: string | null, province: string | null, street: string | null, street1: string | null, street2: string | null, geoStatus: string | null, coordinates: { latitude: number, latitudeString: string, longitude: number, longitudeString: string, point: string } | null }, client: { id: string } } | null, assignedUsers: { nodes: Array<{ id: string, name: { full: string } }> } } | null };

/**
 * Gives `TASK_QUERY` its types; callers that pass that document to Apollo need no type arguments
 * of their own.
 */
export type TaskDocument = TypedDocumentNode<TaskQuery, TaskQueryVariables>;
