import { Children, useContext, useLayoutEffect } from "react";
import { View } from "react-native";
import { Icon, type IconName } from "../Icon";
import { PressableRow } from "../PressableRow";
import { Typography } from "../Typography";
import { ActionItemContainer } from "./ActionItemContainer";
import { ReportIconContext } from "./ActionItemGroup";
import { useStyles } from "./styles";
import type { ActionItemProps } from "./types";

const toIconName = (actionIcon: IconName | "editpencil"): IconName => {
	if (actionIcon === "edit") return "longArrowRight";
	return actionIcon === "editpencil" ? "edit" : actionIcon;
};

/** A titled row of a card. With `onPress` it is a button with an icon at its end. */
export function ActionItem({
	title,
	icon,
	iconColor,
	children,
	onPress,
	actionIcon = "edit",
	actionIconColour = "interactive",
	// Aligned with the title, if there is one.
	actionIconAlignment = title ? "flex-start" : "center",
	testID = "actionItem",
	...containerProps
}: ActionItemProps) {
	const styles = useStyles();
	const hasIcon = Boolean(icon);
	const reportIcon = useContext(ReportIconContext);
	useLayoutEffect(() => reportIcon?.(hasIcon), [reportIcon, hasIcon]);
	const hasChildren = Children.toArray(children).length > 0;
	const isOnlyTitlePressable = Boolean(containerProps.containsLinks && onPress);
	const titleText = title ? (
		<Typography
			color="heading"
			fontWeight="bold"
			lineHeight="base"
			accessibilityRole={isOnlyTitlePressable ? "text" : "header"}
		>
			{title}
		</Typography>
	) : null;
	return (
		<ActionItemContainer
			{...containerProps}
			onPress={onPress}
			title={hasChildren ? undefined : title}
			testID={testID}
		>
			{icon ? (
				<View style={styles.icon}>
					<Icon name={icon} color={iconColor} />
				</View>
			) : null}
			<View style={[styles.content, (icon || onPress) && styles.besideIcon]}>
				{title ? (
					<View style={hasChildren && styles.title}>
						{isOnlyTitlePressable ? (
							<PressableRow onPress={onPress}>{titleText}</PressableRow>
						) : (
							titleText
						)}
					</View>
				) : null}
				{children}
			</View>
			{onPress ? (
				<View style={[styles.actionIcon, { alignSelf: actionIconAlignment }]}>
					<Icon name={toIconName(actionIcon)} color={actionIconColour} />
				</View>
			) : null}
		</ActionItemContainer>
	);
}
