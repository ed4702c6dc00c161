/*
 * Shows the testimonial for the account's industry once the welcome has been replaced. The texts
 * come from getIndustryTestimonialText, where company name and city may be undefined, and the
 * layout leaves out whatever is missing. Fade gets no fadeOutDelay, so the text stays until the
 * screen is left.
 */
import { useIntl } from "react-intl";
import { View } from "react-native";
import { Picture } from "@/components/Picture";
import { buildThemedStyles, Heading, Icon, Text } from "@/tessaline";
import { getIndustryTestimonialText } from "../industryContents";
import { ANIMATION_TIME } from "../timing";
import { Fade } from "./Fade";

export function LoadingTestimonialText({ account }: { account: { industry?: string | null } }) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	// Passing no industry is fine: the lookup then gives the general texts.
	const { testimonial, reviewer, companyName, city } = getIndustryTestimonialText(
		formatMessage,
		account.industry,
	);
	// The company name also decides about the quotation mark, so a text without a company appears
	// without one. The row below needs either value; a city alone shows just the pin and the city.
	return (
		<Fade fadeInDelay={ANIMATION_TIME}>
			<View style={styles.texts}>
				{companyName ? <QuoteMarkSvg /> : null}
				<Heading reverseTheme>{testimonial}</Heading>
				<Text emphasis="strong" reverseTheme>
					{reviewer}
				</Text>
				{companyName || city ? (
					<View style={styles.company}>
						{companyName ? (
							<Text level="textSupporting" reverseTheme>
								{companyName}
							</Text>
						) : null}
						{city ? (
							<View style={styles.city}>
								<MapPinSvg />
								<Text level="textSupporting" reverseTheme>
									{city}
								</Text>
							</View>
						) : null}
					</View>
				) : null}
			</View>
		</Fade>
	);
}

/**
 * The grid equals the drawn size, so one unit of the path is one unit on the screen. To scale the
 * mark, change width and height together and leave the grid alone.
 */
const QuoteMarkSvg = () => (
	<Picture
		shapes={[
			{
				path: "M0 16V9C0 4 3 1 8 0v3C6 4 5 5 5 7h3v9zM12 16V9c0-5 3-8 8-9v3c-2 1-3 2-3 4h3v9z",
				fill: "#9CE35A",
			},
		]}
		grid={[20, 16]}
		width={20}
		height={16}
		accessibilityLabel="quotes mark"
	/>
);

const MapPinSvg = () => <Icon name="address" size="small" color="white" />;

/**
 * The company row may wrap when name and city don't fit side by side. Pin and city sit in a row of
 * their own, so they move to the next line together.
 */
const useStyles = buildThemedStyles((tokens) => ({
	texts: { gap: tokens["space-slim"] },
	company: {
		flexDirection: "row",
		flexWrap: "wrap",
		alignItems: "center",
		columnGap: tokens["space-slim"],
		rowGap: tokens["space-smaller"],
	},
	city: { flexDirection: "row", alignItems: "center", gap: tokens["space-smaller"] },
}));
