import { View } from "react-native";
import { Button } from "../Button";
import { Content } from "../Content";
import { Heading } from "../Heading";
import { Icon } from "../Icon";
import { Text } from "../Text";
import { buildThemedStyles } from "../theme";
import type { EmptyStateProps } from "./types";

const useStyles = buildThemedStyles((tokens) => ({
	/** Places the content in the upper third of the screen. */
	container: { paddingTop: tokens["space-extravagant"] },
	icon: { alignItems: "center", paddingVertical: tokens["space-small"] },
	button: { alignItems: "center" },
}));

/** Shown instead of an empty list: explains what belongs here, and how to add it. */
export function EmptyState({
	icon,
	iconColor = "blue",
	title,
	description,
	primaryAction,
	secondaryAction,
}: EmptyStateProps) {
	const styles = useStyles();
	return (
		<View style={styles.container}>
			<Content>
				{icon ? (
					<View style={styles.icon}>
						<Icon name={icon} size="large" color={iconColor} />
					</View>
				) : null}
				<Content spacing="none" childSpacing="small">
					{title ? (
						<Heading level="subHeading" align="center">
							{title}
						</Heading>
					) : null}
					{description ? <Text align="center">{description}</Text> : null}
					{primaryAction || secondaryAction ? (
						<Content spacing="none" childSpacing="small">
							{primaryAction ? (
								<View style={styles.button}>
									<Button fullWidth={false} type="primary" {...primaryAction} />
								</View>
							) : null}
							{secondaryAction ? (
								<View style={styles.button}>
									<Button fullWidth={false} type="tertiary" {...secondaryAction} />
								</View>
							) : null}
						</Content>
					) : null}
				</Content>
			</Content>
		</View>
	);
}
