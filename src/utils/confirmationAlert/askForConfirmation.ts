import { alerts } from "@/platform/alerts";

interface Question {
	title: string;
	description?: string;
	cancel: string;
	confirm: string;
	/** The confirmed action deletes something for good. */
	isDestructive?: boolean;
}

/** Asks, and returns whether the user confirmed. */
export const askForConfirmation = ({
	title,
	description,
	cancel,
	confirm,
	isDestructive = false,
}: Question): Promise<boolean> =>
	new Promise((resolve) =>
		alerts.alert(title, description, [
			{ text: cancel, style: "cancel", onPress: () => resolve(false) },
			{
				text: confirm,
				style: isDestructive ? "destructive" : "default",
				onPress: () => resolve(true),
			},
		]),
	);
