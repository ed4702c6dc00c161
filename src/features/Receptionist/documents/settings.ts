import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	AiReceptionistSettingsEditMutation,
	AiReceptionistSettingsEditMutationVariables,
	AiReceptionistSettingsQuery,
} from "./settings.generated";

export const AI_RECEPTIONIST_SETTINGS_QUERY: TypedDocumentNode<AiReceptionistSettingsQuery> = gql`
	query AiReceptionistSettings {
		aiReceptionistSettings {
			smsEnabled
			voiceEnabled
			websiteChatEnabled
		}
	}
`;

export const AI_RECEPTIONIST_SETTINGS_EDIT_MUTATION: TypedDocumentNode<
	AiReceptionistSettingsEditMutation,
	AiReceptionistSettingsEditMutationVariables
> = gql`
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
