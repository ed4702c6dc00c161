import { useIntl } from "react-intl";
import { open, USER_CREATE_ROUTE } from "@/navigation/routes";
import { IconButton } from "@/tessaline";
import { messages } from "./messages";

interface AddUserButtonProps {
	/** Called for each new user with an updater function, like a state's setter. */
	setNewlyCreatedUserIds(update: (previous: string[]) => string[]): void;
}

/** A header's button that invites a new user to the team. */
export function AddUserButton({ setNewlyCreatedUserIds }: AddUserButtonProps) {
	const { formatMessage } = useIntl();
	return (
		<IconButton
			name="plus2"
			color="green"
			accessibilityLabel={formatMessage(messages.addA11yLabel)}
			onPress={() =>
				open(USER_CREATE_ROUTE, {
					onSubmitSuccess: (id: string) => setNewlyCreatedUserIds((ids) => [...ids, id]),
				})
			}
		/>
	);
}
