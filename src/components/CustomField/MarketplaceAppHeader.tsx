import { Image, View } from "react-native";
import { buildThemedStyles, Flex, Heading, Typography } from "@/tessaline";

interface MarketplaceAppHeaderProps {
	appName: string;
	/** Null if the app has no logo. If undefined, a placeholder is shown. */
	url?: string | null;
}

/** The name of the app that the fields below belong to. */
export function MarketplaceAppHeader({ appName, url }: MarketplaceAppHeaderProps) {
	const styles = useStyles();
	return (
		<Flex template={["shrink", "grow"]} gap="small">
			{url === undefined ? (
				<View style={[styles.logo, styles.placeholder]}>
					<Typography
						size="smallest"
						fontWeight="bold"
						align="center"
						allowFontScaling={false}
						selectable={false}
						hideFromScreenReader
						UNSAFE_style={{ textStyle: { fontSize: 7, lineHeight: 10 } }}
					>
						ICON
					</Typography>
				</View>
			) : (
				<Image
					source={url ? { uri: url } : undefined}
					alt={appName}
					accessibilityLabel={appName}
					style={styles.logo}
				/>
			)}
			<Heading level="subHeading" variation="subdued">
				{appName}
			</Heading>
		</Flex>
	);
}

const useStyles = buildThemedStyles((tokens) => {
	const side = tokens["space-large"] - tokens["space-smaller"];
	return {
		logo: { width: side, height: side },
		placeholder: {
			justifyContent: "center",
			borderRadius: tokens["radius-small"],
			backgroundColor: tokens["color-greyBlue--lightest"],
		},
	};
});
