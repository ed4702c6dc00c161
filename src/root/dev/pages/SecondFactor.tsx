import { useOn2FASuccess } from "@/features/TwoFactorAuthentication";
import {
	navigateBack,
	open,
	TWO_FACTOR_AUTHENTICATION_SETUP_VIEW_ROUTE,
	TWO_FACTOR_AUTHENTICATION_VIEW_ROUTE,
} from "@/navigation/routes";
import { Button, Content, showToast, Text } from "@/tessaline";

/** Triggers an action that requires two-factor authentication, like payments and cards. */
export default function SecondFactor({ onClose }: { onClose: () => void }) {
	const { setOn2FASuccess } = useOn2FASuccess();
	return (
		<Content>
			<Text>The code is 123456.</Text>
			<Button
				label="Ask for a code"
				onPress={() => {
					onClose();
					setOn2FASuccess(() => {
						navigateBack();
						showToast({ message: "The payment went on" });
					});
					open(TWO_FACTOR_AUTHENTICATION_VIEW_ROUTE);
				}}
			/>
			<Button
				label="Ask for a phone number first"
				type="secondary"
				onPress={() => {
					onClose();
					const isSetup = true;
					setOn2FASuccess(() => {
						// Closes the screen for the code and the one for the phone number.
						navigateBack();
						navigateBack();
						showToast({ message: "The set-up went on" });
					}, isSetup);
					open(TWO_FACTOR_AUTHENTICATION_SETUP_VIEW_ROUTE, { phoneNumber: "" });
				}}
			/>
		</Content>
	);
}
