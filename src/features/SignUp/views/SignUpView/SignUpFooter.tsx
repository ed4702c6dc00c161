import { useIntl } from "react-intl";
import { PressableLine } from "@/components/PressableLine";
import { FooterFrame } from "../../components/FooterFrame";
import { messages } from "../../messages";

interface Props {
	setFooterHeight: (height: number) => void;
	handleLoginPress: () => void;
}

export function SignUpFooter({ setFooterHeight, handleLoginPress }: Props) {
	const { formatMessage } = useIntl();
	return (
		<FooterFrame
			buttonText={formatMessage(messages.formSubmitButtonLabel)}
			setFooterHeight={setFooterHeight}
		>
			<PressableLine
				text={formatMessage(messages.loginText)}
				action={formatMessage(messages.loginCTA)}
				onPress={handleLoginPress}
				testID={messages.loginCTA.id}
			/>
		</FooterFrame>
	);
}
