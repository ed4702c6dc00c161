import { gql } from "@apollo/client";
import type {
	AiReceptionistSessionDocument,
	AiReceptionistSessionsDocument,
	AiReceptionistStatusUpdateDocument,
} from "./sessions.generated";

/*
 * Only a call has `client`, only a text has `conversation`, and only a chat has `message`. The app tells the
 * origins apart by these fields, so never query one of them for another type.
 */

export const AI_RECEPTIONIST_SESSIONS_QUERY: AiReceptionistSessionsDocument = gql`
	query AiReceptionistSessions(
		$first: Int
		$cursor: String
		$filter: AiReceptionistReportFilter
	) {
		aiReceptionistUsageAndActivityReport(first: $first, after: $cursor, filter: $filter) {
			nodes {
				id
				timestamp
				modalityType
				status
				sessionOrigin {
					... on AiReceptionistCallLog {
						client {
							id
							name
						}
					}
					... on AiReceptionistInboundSms {
						conversation {
							with {
								id
								name
							}
						}
					}
					... on AiReceptionistWebsiteChat {
						message
						subject
					}
				}
			}
			pageInfo {
				hasNextPage
				endCursor
			}
		}
	}
`;

export const AI_RECEPTIONIST_SESSION_QUERY: AiReceptionistSessionDocument = gql`
	query AiReceptionistSession($id: EncodedId!) {
		aiReceptionistSession(id: $id) {
			id
			status
			modalityType
			tags
			summary
			friendlyTranscript
			resources {
				type
				resourceObject {
					... on Task {
						id
					}
					... on Request {
						id
					}
					... on Job {
						id
					}
				}
			}
			sessionOrigin {
				... on AiReceptionistCallLog {
					client {
						id
						name
						billingAddress {
							id
							street
						}
					}
					phoneNumber
					signedCallRecordingUrl
				}
				... on AiReceptionistInboundSms {
					conversation {
						with {
							id
							name
						}
					}
					phoneNumber
				}
				... on AiReceptionistWebsiteChat {
					message
					subject
				}
			}
		}
	}
`;

export const AI_RECEPTIONIST_BULK_SESSION_STATUS_UPDATE_MUTATION: AiReceptionistStatusUpdateDocument = gql`
	mutation AiReceptionistStatusUpdate($input: AiReceptionistBulkSessionStatusUpdateInput!) {
		data: aiReceptionistBulkSessionStatusUpdate(input: $input) {
			success
		}
	}
`;
