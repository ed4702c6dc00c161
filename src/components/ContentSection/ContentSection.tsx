import { Children, type ReactNode } from "react";
import { View } from "react-native";
import { buildThemedStyles, Content, Heading, type SpaceName, Text } from "@/tessaline";

interface SectionHeadingProps {
	title?: string;
	/** Shown at the end of the title's line. */
	detail?: string;
	includeTopSpacing?: boolean;
}

export function SectionHeading({ title, detail, includeTopSpacing = true }: SectionHeadingProps) {
	const styles = useStyles();
	return (
		<View style={includeTopSpacing && styles.gapAbove}>
			<View style={styles.heading}>
				<Heading level="subHeading" variation="subdued">
					{title}
				</Heading>
				{detail ? <Text variation="subdued">{detail}</Text> : null}
			</View>
		</View>
	);
}

interface ContentSectionProps extends SectionHeadingProps {
	children?: ReactNode;
	contentSpacing?: SpaceName;
	testID?: string;
}

/** A group of cards below a heading, which disappears if there are no cards. */
export function ContentSection({
	title,
	detail,
	children,
	includeTopSpacing = true,
	contentSpacing = "small",
	testID,
}: ContentSectionProps) {
	const hasContent = Children.toArray(children).length > 0;
	return (
		<View testID={testID}>
			{title && hasContent ? (
				<SectionHeading title={title} detail={detail} includeTopSpacing={includeTopSpacing} />
			) : null}
			<Content spacing="none" childSpacing={contentSpacing}>
				{children}
			</Content>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	gapAbove: { paddingTop: tokens["space-small"] },
	heading: {
		backgroundColor: tokens["color-surface"],
		paddingTop: tokens["space-large"],
		paddingBottom: tokens["space-small"],
		paddingHorizontal: tokens["space-base"],
		flexDirection: "row",
		flexWrap: "wrap",
		alignItems: "center",
		justifyContent: "space-between",
	},
}));
