/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type MapViewItemsQueryVariables = Exact<{
  startDate: string;
  assignedTo: Array<string> | string;
  includeUnscheduled: boolean;
}>;


export type MapViewItemsQuery = { mapView: { hasAppointmentWithoutLocation: boolean, markers: Array<{ type: string, label: string, initialsOfAssignees: Array<string>, isComplete: boolean, isUnscheduled: boolean, appointmentIds: Array<string>, coordinates: { longitude: number, latitude: number } }>, appointments: Array<{ id: string, description: string | null, secondaryDescription: string | null, type: string, title: string | null, initialsOfAssignees: Array<string>, coLocatedAppointmentIndex: Array<number>, isComplete: boolean, isUnscheduled: boolean, location: { id: string, name: string | null, routingOrder: number | null, address: { id: string, city: string | null, province: string | null, country: string | null, street: string | null, street1: string | null, street2: string | null, coordinates: { point: string, latitude: number, longitude: number } | null } } | null }>, assignees: Array<{ id: string, name: string, completedCount: number, totalCount: number }> } };

export type MapViewItemsDocument = TypedDocumentNode<MapViewItemsQuery, MapViewItemsQueryVariables>;