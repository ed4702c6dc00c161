import { Children, type ReactNode } from "react";
import { View } from "react-native";
import { ActionLabel } from "../ActionLabel";
import { useAnnouncement } from "../Announced";
import { readText } from "../Announced/readText";
import { Content } from "../Content";
import type { IconName } from "../Icon";
import { PressableRow } from "../PressableRow";
import { scaleLength } from "../platform/scaleLength";
import { Text } from "../Text";
import { TextList } from "../TextList";
import { Typography } from "../Typography";
import { buildThemedStyles } from "../theme";
import { BannerIcon } from "./BannerIcon";
import type { BannerProps, BannerType } from "./types";

const defaultIcons: Record<BannerType, IconName> = {
	notice: "starburst",
	warning: "help",
	error: "alert",
	success: "checkmark",
};

const useStyles = buildThemedStyles((tokens) => ({
	banner: {
		width: "100%",
		flexDirection: "row",
		alignItems: "flex-start",
		padding: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
		borderBottomWidth: tokens["border-base"],
		borderBottomColor: tokens["color-border"],
	},
	icon: {
		justifyContent: "center",
		height: scaleLength(tokens["space-large"] + tokens["space-smallest"]),
	},
	message: { flex: 1, paddingTop: tokens["space-smallest"] },
	besideIcon: { paddingStart: tokens["space-small"] + tokens["space-smaller"] },
}));

function Message({ children, text, details, action }: BannerProps) {
	const childCount = Children.toArray(children).length;
	const isSingleText = !details && (text ? childCount === 0 : childCount === 1);
	const actionLabel = action ? <ActionLabel align="start">{action.label}</ActionLabel> : null;
	const content: ReactNode = typeof children === "string" ? <Text>{children}</Text> : children;

	return isSingleText ? (
		<Typography testID="TSL-Banner-RNText">
			{content}
			{text ? <Text>{text}</Text> : null}
			{actionLabel ? <Text variation="subdued"> | </Text> : null}
			{actionLabel}
		</Typography>
	) : (
		<View testID="TSL-Banner-View">
			<Content spacing="none" childSpacing="small">
				{content}
				{text ? <Text>{text}</Text> : null}
				{details ? <TextList items={details} /> : null}
				{actionLabel}
			</Content>
		</View>
	);
}

/** A message at the top of a screen or form. Errors and successes are announced when they appear. */
export function Banner(props: BannerProps) {
	const { type, icon = defaultIcons[type], action, children, text, details = [] } = props;
	const styles = useStyles();
	const messageText = [readText(children), text, ...details].filter(Boolean).join(". ");
	useAnnouncement(type === "notice" ? undefined : messageText);
	const content = (
		<>
			{icon ? (
				<View style={styles.icon}>
					<BannerIcon icon={icon} type={type} />
				</View>
			) : null}
			<View style={[styles.message, icon && styles.besideIcon]}>
				<Message {...props} />
			</View>
		</>
	);
	return action ? (
		<View accessibilityRole="alert">
			<PressableRow
				accessibilityLabel={messageText ? `${messageText}. ${action.label}` : undefined}
				onPress={action.onPress}
				style={styles.banner}
			>
				{content}
			</PressableRow>
		</View>
	) : (
		<View accessibilityRole="alert" style={styles.banner}>
			{content}
		</View>
	);
}
