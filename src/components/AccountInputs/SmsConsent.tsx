/*
 * Draws a checkbox beside a sentence that ends in links to documents. The checkbox registers its
 * value under a fixed field name, while the text and links next to it come from the props.
 * Pressing a link opens its address and doesn't touch the checkbox.
 */
import { Fragment } from "react";
import { View } from "react-native";
import { buildThemedStyles, Checkbox, Link, Text } from "@/tessaline";
import { openExternalUrl } from "@/utils/openExternalUrl";

/**
 * The url also serves as the React key of its link, so two documents mustn't share one.
 */
interface Props {
	description: string;
	/** Documents that are linked at the end of the description. */
	documents: readonly { title: string; url: string }[];
}

/** Whether the service may send texts to the number above. */
export function SmsConsent({ description, documents }: Props) {
	const styles = useStyles();
	// Repeats the visible text for screen readers: the titles "Terms" and "Privacy" give "Terms &
	// Privacy". Nothing is put between the description and the titles, here or on screen, so the
	// description has to end with its own space.
	const titles = documents.map(({ title }) => title).join(" & ");
	return (
		<View style={styles.row}>
			<View style={styles.box}>
				<Checkbox name="smsMarketingNotifications" accessibilityLabel={description + titles} />
			</View>
			<View style={styles.text}>
				<Text level="textSupporting" variation="textSecondary" selectable={false}>
					{description}
					{documents.map(({ title, url }, index) => (
						<Fragment key={url}>
							{index ? " & " : null}
							<Link level="textSupporting" onPress={() => void openExternalUrl({ url })}>
								{title}
							</Link>
						</Fragment>
					))}
				</Text>
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: { flexDirection: "row", gap: tokens["space-slim"], paddingTop: tokens["space-small"] },
	box: { width: tokens["space-large"] + tokens["space-small"] },
	text: { flex: 1, paddingTop: tokens["space-small"] },
}));
