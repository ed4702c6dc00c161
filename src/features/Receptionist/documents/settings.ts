import { gql } from "@apollo/client";
import type {
	AiReceptionistSettingsDocument,
	AiReceptionistSettingsEditDocument,
} from "./settings.generated";

export const AI_RECEPTIONIST_SETTINGS_QUERY: AiReceptionistSettingsDocument = gql`
	query AiReceptionistSettings {
		aiReceptionistSettings {
			smsEnabled
			voiceEnabled
			websiteChatEnabled
		}
	}
`;

export const AI_RECEPTIONIST_SETTINGS_EDIT_MUTATION: AiReceptionistSettingsEditDocument = gql`
	mutation AiReceptionistSettingsEdit($input: AiReceptionistSettingsEditInput!) {
		data: aiReceptionistSettingsEdit(input: $input) {
			settings {
				smsEnabled
				voiceEnabled
				websiteChatEnabled
			}
			userErrors {
				path
				message
			}
		}
	}
`;
