import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	LocationTimersSettingsQuery,
	LocationTimersSettingsQueryVariables,
} from "./documents.generated";

export const LOCATION_TIMER_SETTINGS_QUERY: TypedDocumentNode<
	LocationTimersSettingsQuery,
	LocationTimersSettingsQueryVariables
> = gql`
	query locationTimersSettings {
		account {
			locationTimersSettings {
				id
				enabled
				mode
			}
		}
	}
`;
