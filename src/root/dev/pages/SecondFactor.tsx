import { useOn2FASuccess } from "@/features/TwoFactorAuthentication";
import {
	navigateBack,
	open,
	TWO_FACTOR_AUTHENTICATION_SETUP_VIEW_ROUTE,
	TWO_FACTOR_AUTHENTICATION_VIEW_ROUTE,
} from "@/navigation/routes";
import { Button, Content, showToast, Text } from "@/tessaline";

const goOn = (what: string) => () => {
	navigateBack();
	showToast({ message: `${what} went on` });
};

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
					setOn2FASuccess(goOn("The payment"));
					open(TWO_FACTOR_AUTHENTICATION_VIEW_ROUTE);
				}}
			/>
			<Button
				label="Ask for a phone number first"
				type="secondary"
				onPress={() => {
					onClose();
					setOn2FASuccess(() => {
						navigateBack();
						goOn("The set-up")();
					}, true);
					open(TWO_FACTOR_AUTHENTICATION_SETUP_VIEW_ROUTE, { phoneNumber: "" });
				}}
			/>
		</Content>
	);
}
