import type { ReactNode } from "react";
import { View } from "react-native";
import {
	buildThemedStyles,
	type ColorName,
	Content,
	Heading,
	Icon,
	type IconName,
	StatusLabel,
	type StatusType,
} from "@/tessaline";

interface WorkObjectViewHeaderProps {
	title?: string;
	subtitle?: string | null;
	status?: { statusLabel: string; statusType: StatusType };
	/** The icon of the record type. */
	icon?: { name: IconName; color?: ColorName };
	children?: ReactNode;
}

/** The top of every record's screen. */
export function WorkObjectViewHeader({
	title = "",
	subtitle,
	status,
	icon,
	children,
}: WorkObjectViewHeaderProps) {
	const styles = useStyles();
	return (
		<View style={styles.header}>
			<Content spacing="none">
				<Content spacing="none" childSpacing="smaller">
					{status || icon ? (
						<View style={styles.kind}>
							{icon ? <Icon {...icon} /> : null}
							{status ? (
								<StatusLabel
									text={status.statusLabel}
									status={status.statusType}
									alignment="start"
								/>
							) : null}
						</View>
					) : null}
					{/* Limits a long name, so that the tabs stay on the screen. */}
					<Heading level="subtitle" maxLines={6}>
						{title}
					</Heading>
					{subtitle ? (
						<Heading level="heading" variation="subdued" maxLines="base">
							{subtitle}
						</Heading>
					) : null}
				</Content>
				{children}
			</Content>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	header: {
		width: "100%",
		backgroundColor: tokens["color-surface"],
		paddingHorizontal: tokens["space-base"],
		// The navigation header already includes some space.
		paddingTop: tokens["space-smallest"],
		paddingBottom: tokens["space-small"] + tokens["space-smaller"],
	},
	kind: { flexDirection: "row", alignItems: "center", columnGap: tokens["space-slim"] },
}));
