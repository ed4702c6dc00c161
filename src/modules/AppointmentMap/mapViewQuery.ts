import { gql } from "@apollo/client";
import { ScheduledItemPlaceFragment } from "@/graphql/documents";
import type { MapViewItemsDocument } from "./mapViewQuery.generated";

/** A day of the selected people: pins, cards, and the number of appointments for each. */
export const MAP_VIEW_QUERY: MapViewItemsDocument = gql`
	query MapViewItems(
		$startDate: ISO8601Date!
		$assignedTo: [EncodedId!]!
		$includeUnscheduled: Boolean!
	) {
		mapView(
			filter: {
				occursWithin: { startDate: $startDate }
				assignedTo: $assignedTo
				includeUnscheduled: $includeUnscheduled
			}
		) {
			hasAppointmentWithoutLocation
			markers {
				type
				label
				initialsOfAssignees
				isComplete
				isUnscheduled
				coordinates {
					longitude
					latitude
				}
				appointmentIds
			}
			appointments {
				id
				description
				secondaryDescription
				type
				title
				initialsOfAssignees
				coLocatedAppointmentIndex
				isComplete
				isUnscheduled
				location {
					...ScheduledItemPlace
				}
			}
			assignees {
				id
				name
				completedCount
				totalCount
			}
		}
	}
	${ScheduledItemPlaceFragment}
`;
