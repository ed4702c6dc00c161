import { gql, type TypedDocumentNode } from "@apollo/client";
import type { NoteFragment as Note } from "./notes.generated";

/** A note as lists show it, and as mutations return it. */
export const NoteFragment: TypedDocumentNode<Note> = gql`
	fragment Note on NoteInterface {
		id
		createdAt
		createdBy {
			... on User {
				fullName
			}
			... on Application {
				name
			}
		}
		message
		linkedTo {
			requests
			quotes
			jobs
			invoices
		}
		fileAttachments {
			nodes {
				id
				url
				thumbnailUrl
				fileName
				fileSize
				contentType
			}
		}
	}
`;
