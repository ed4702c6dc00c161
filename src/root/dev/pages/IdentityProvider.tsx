/*
 * Shows a switch for each of two platform settings and restarts the app after a change. The values
 * are read straight from settings, not from React state.
 */
import { device } from "@/platform/device";
import { changeSwitch, settings } from "@/platform/settings";
import { Content, Switch, Text } from "@/tessaline";

const switches = [
	{ name: "AUTH0_ENABLED", label: "Log in and sign up on the identity provider's page" },
	{ name: "AUTH0_TOKENS_ENABLED", label: "Use its tokens for the whole session" },
] as const;

/** Switches to the other identity provider and restarts the app. */
export default function IdentityProvider() {
	return (
		<Content>
			{switches.map(({ name, label }) => (
				<Switch
					key={name}
					label={label}
					value={settings[name] === "true"}
					onValueChange={(isOn) => {
						// Comes before the restart, so that the app starts up with the new value.
						changeSwitch(name, isOn);
						device.restart();
					}}
				/>
			))}
			<Text variation="subdued">Sign out first: tokens of one kind are no good for the other.</Text>
		</Content>
	);
}
