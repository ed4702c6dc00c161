import { gql, type TypedDocumentNode } from "@apollo/client";
import { LocationTimersMode } from "@/graphql/enums";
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

/** What an answer says; an account without a mode has timers that start by themselves. */
export const modeOf = (answer: LocationTimersSettingsQuery | undefined) =>
	answer && (answer.account.locationTimersSettings?.mode ?? LocationTimersMode.AUTOMATED);
