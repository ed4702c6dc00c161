import { memo, type ReactNode } from "react";
import { useIntl } from "react-intl";
import { ActionItem, Content, Text } from "@/tessaline";
import { messages } from "./messages";
import { type ClientAction, useClientAction } from "./useClientAction";

interface ClientActionItemProps extends Omit<ClientAction, "allowClientCreation"> {
	children?: ReactNode;
	/** Whether the content has links that can be pressed. */
	containsLinks?: boolean;
}

/** The client of a record. In a form it can be selected or changed; elsewhere it opens the client. */
export const ClientActionItem = memo(function ClientActionItem({
	children,
	containsLinks,
	...clientAction
}: ClientActionItemProps) {
	const { formatMessage } = useIntl();
	const { client } = clientAction;
	const { actionIcon, onPress } = useClientAction(clientAction);
	return (
		<ActionItem
			icon={client?.isCompany ? "company" : "person"}
			iconColor="interactiveSubtle"
			title={client?.name || formatMessage(messages.clientDefaultTitle)}
			actionIcon={actionIcon}
			actionIconColour="interactive"
			actionIconAlignment="flex-start"
			onPress={onPress}
			containsLinks={containsLinks}
			observability-label="CLIENT_NAME"
		>
			{client?.secondaryName || children ? (
				<Content spacing="none" childSpacing="small">
					{client?.secondaryName ? <Text>{client.secondaryName}</Text> : null}
					{children}
				</Content>
			) : null}
		</ActionItem>
	);
});
