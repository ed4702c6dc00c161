import { type MessageDescriptor, useIntl } from "react-intl";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { buildThemedStyles, PressableRow, Text } from "@/tessaline";
import { PRIVACY_POLICY, TERMS_OF_SERVICE } from "@/utils/links";
import { openExternalUrl } from "@/utils/openExternalUrl";
import { messages } from "./messages";

interface Props {
	/** The label of the button that accepts the terms. */
	buttonText: string;
	/** Otherwise the footer is in English, whatever the user's language. */
	translate?: boolean;
	additionalText?: string;
}

/** The terms that the user accepts with the button above. */
export function TOSFooter({ buttonText, translate = false, additionalText }: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { left, right, bottom } = useSafeAreaInsets();
	const textOf = (message: MessageDescriptor) =>
		translate
			? formatMessage(message, { buttonText })
			: String(message.defaultMessage).replace("{buttonText}", buttonText);

	return (
		<View
			style={[styles.footer, { paddingLeft: left, paddingRight: right, paddingBottom: bottom }]}
		>
			<Text level="textSupporting" align="center" variation="textSecondary">
				{textOf(messages.consentLabel)}
			</Text>
			<View style={styles.links}>
				<DocumentLink label={textOf(messages.privacyLabel)} url={PRIVACY_POLICY} />
				<Text level="textSupporting" variation="textSecondary">
					{` ${textOf(messages.andLabel)} `}
				</Text>
				<DocumentLink label={textOf(messages.tosLabel)} url={TERMS_OF_SERVICE} />
				{additionalText ? <Text level="textSupporting">{` ${additionalText}`}</Text> : null}
			</View>
		</View>
	);
}

const DocumentLink = ({ label, url }: { label: string; url: string }) => (
	<PressableRow
		accessibilityRole="link"
		accessibilityLabel={label}
		hitSlop={{ top: 8, bottom: 16 }}
		onPress={() => openExternalUrl({ url })}
	>
		<Text level="textSupporting" variation="textSecondary" underline="solid" selectable={false}>
			{label}
		</Text>
	</PressableRow>
);

const useStyles = buildThemedStyles((tokens) => ({
	footer: { width: "100%" },
	links: {
		flexDirection: "row",
		flexWrap: "wrap",
		justifyContent: "center",
		rowGap: tokens["space-small"],
	},
}));
