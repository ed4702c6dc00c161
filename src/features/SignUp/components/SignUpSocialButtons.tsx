import type { ReactNode } from "react";
import { useIntl } from "react-intl";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { GoogleLogo } from "@/components/GoogleLogo";
import { buildThemedStyles, type ColorName, Icon, PressableRow, Typography } from "@/tessaline";
import { messages } from "../messages";

interface Props {
	handleGoogleLoginPress: () => void;
	handleAppleLoginPress: () => void;
}

export function SignUpSocialButtons({ handleGoogleLoginPress, handleAppleLoginPress }: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	return (
		<View style={styles.buttons} testID="signUpSocialButtons-container">
			<SocialButton
				label={formatMessage(messages.googleSignUpLabel)}
				accessibilityLabel="GoogleLoginButton"
				icon={<GoogleLogo />}
				color="greyBlueDark"
				style={styles.google}
				onPress={handleGoogleLoginPress}
			/>
			<SocialButton
				label={formatMessage(messages.appleSignUpLabel)}
				accessibilityLabel="appleid-signin"
				icon={<Icon name="apple" color="white" />}
				color="white"
				style={styles.apple}
				onPress={handleAppleLoginPress}
			/>
		</View>
	);
}

interface SocialButtonProps {
	label: string;
	accessibilityLabel: string;
	icon: ReactNode;
	color: ColorName;
	style: StyleProp<ViewStyle>;
	onPress: () => void;
}

function SocialButton({
	label,
	accessibilityLabel,
	icon,
	color,
	style,
	onPress,
}: SocialButtonProps) {
	const styles = useStyles();
	return (
		<PressableRow
			accessibilityLabel={accessibilityLabel}
			onPress={onPress}
			style={[styles.button, style]}
		>
			<View style={styles.icon}>{icon}</View>
			<Typography
				fontWeight="bold"
				color={color}
				selectable={false}
				UNSAFE_style={{ textStyle: { fontSize: 16 } }}
			>
				{label}
			</Typography>
		</PressableRow>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	buttons: { width: "100%", alignItems: "center", gap: tokens["space-small"] },
	button: {
		flexDirection: "row",
		alignItems: "center",
		justifyContent: "center",
		width: "100%",
		minHeight: 48,
		borderRadius: 10,
		paddingHorizontal: tokens["space-largest"],
	},
	google: {
		backgroundColor: tokens["color-white"],
		borderWidth: tokens["border-base"],
		borderColor: tokens["color-border"],
	},
	apple: { backgroundColor: tokens["color-black"] },
	icon: {
		position: "absolute",
		left: tokens["space-small"],
		width: 44,
		alignItems: "center",
	},
}));
