import { gql, type TypedDocumentNode } from "@apollo/client";
import type { NoteFragment as Note } from "./notes.generated";

/** A note as every list shows it, and as the mutations that create one answer it. */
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
