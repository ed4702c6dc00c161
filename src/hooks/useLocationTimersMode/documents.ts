import { gql } from "@apollo/client";
import { LocationTimersMode } from "@/graphql/enums";
import type {
	LocationTimersSettingsDocument,
	LocationTimersSettingsQuery,
} from "./documents.generated";

export const LOCATION_TIMER_SETTINGS_QUERY: LocationTimersSettingsDocument = gql`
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

/** The account's mode. Accounts without a setting start timers automatically. */
export const modeOf = (data: LocationTimersSettingsQuery | undefined) =>
	data && (data.account.locationTimersSettings?.mode ?? LocationTimersMode.AUTOMATED);
