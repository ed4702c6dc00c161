import { Children } from "react";
import { View } from "react-native";
import { ActionLabel } from "../ActionLabel";
import { ErrorMessageWrapper } from "../ErrorMessageWrapper";
import { Icon } from "../Icon";
import { PressableRow } from "../PressableRow";
import { Typography } from "../Typography";
import { InternalCardHeader } from "./InternalCardHeader";
import { useStyles } from "./styles";
import type { CardHeader, CardProps } from "./types";

function HeaderContent({ title, actionItem }: CardHeader) {
	const styles = useStyles();
	return (
		<>
			<View style={styles.title}>
				<Typography color="heading" fontWeight="bold" lineHeight="base" accessibilityRole="header">
					{title}
				</Typography>
			</View>
			<View style={styles.actionItem}>
				{actionItem?.label ? <ActionLabel type="cardTitle">{actionItem.label}</ActionLabel> : null}
				{actionItem?.iconName ? <Icon name={actionItem.iconName} color="interactive" /> : null}
			</View>
		</>
	);
}

/** A full-width white section for related content. */
export function Card({
	header,
	footer,
	children,
	elevation = "none",
	error,
	reportCardHeight,
	accessibilityLabel,
	testID = "card",
}: CardProps) {
	const styles = useStyles();
	return (
		<ErrorMessageWrapper message={error} wrapFor="card">
			<View
				testID={testID}
				accessibilityLabel={accessibilityLabel}
				// Otherwise Android's screen reader would first focus the card itself.
				importantForAccessibility="no"
				style={[styles.card, styles[elevation]]}
				onLayout={
					reportCardHeight && (({ nativeEvent }) => reportCardHeight(nativeEvent.layout.height))
				}
			>
				{header ? (
					<InternalCardHeader
						onPress={header.onPress}
						testID={`${testID}Header`}
						collapsable={Children.toArray(children).length > 0}
					>
						<HeaderContent {...header} />
					</InternalCardHeader>
				) : null}
				{children}
				{footer ? (
					<PressableRow onPress={footer.onPress} testID={`${testID}Footer`} style={styles.footer}>
						<ActionLabel>{footer.title}</ActionLabel>
					</PressableRow>
				) : null}
			</View>
		</ErrorMessageWrapper>
	);
}
