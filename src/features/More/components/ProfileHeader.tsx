import { useEffect, useState } from "react";
import { Image, View } from "react-native";
import { buildThemedStyles, Glimmer, Text } from "@/tessaline";

const LOGO_HEIGHT = 48;

export interface MoreAccount {
	name?: string | null;
	companyDetails?: { logoUrl?: string | null } | null;
}

interface ProfileHeaderProps {
	accountData: MoreAccount | undefined;
	loading: boolean;
}

/** The company's logo, in its own proportions, and its name. */
export function ProfileHeader({ accountData, loading }: ProfileHeaderProps) {
	const styles = useStyles();
	const logoUrl = accountData?.companyDetails?.logoUrl;
	const [aspectRatio, setAspectRatio] = useState(1);
	useEffect(() => {
		if (!logoUrl) return;
		let isCurrent = true;
		Image.getSize(
			logoUrl,
			(width, height) => {
				if (isCurrent && width && height) setAspectRatio(width / height);
			},
			// A logo that can't be measured is drawn as a square.
			() => undefined,
		);
		return () => {
			isCurrent = false;
		};
	}, [logoUrl]);

	return (
		<View style={styles.row}>
			{logoUrl && !loading ? (
				<Image
					source={{ uri: logoUrl }}
					resizeMode="contain"
					style={[styles.logo, { aspectRatio }]}
					accessibilityIgnoresInvertColors
				/>
			) : null}
			{loading || accountData?.name ? (
				<View style={styles.name}>
					{loading ? (
						<Glimmer />
					) : (
						<Text level="textSupporting" variation="subdued" maxLines="small">
							{accountData?.name}
						</Text>
					)}
				</View>
			) : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: {
		flexDirection: "row",
		alignItems: "center",
		height: LOGO_HEIGHT,
		gap: tokens["space-slim"],
	},
	logo: { height: LOGO_HEIGHT, maxHeight: LOGO_HEIGHT, maxWidth: 160 },
	name: { flex: 1 },
}));
