/*
 * Lays out one slide: dots, a textured panel with a square picture, the texts and the forward
 * button. The panel takes the height that the other parts leave over, so the picture's size is
 * known only after layout. The panel reports its size, the state keeps it, and the next render
 * passes the matching picture size to `children`.
 */
import { type ReactNode, useState } from "react";
import { View } from "react-native";
import { CarouselDots, DotVariation, ForwardButton } from "@/components/FullCarousel";
import { device } from "@/platform/device";
import { buildThemedStyles, Heading, Typography } from "@/tessaline";
import { Texture } from "./pictures";

interface BaseSlideProps {
	title: string;
	details: string;
	buttonText: string;
	/** Awaited before the next slide; if it fails, this one stays. */
	onPress?: () => unknown;
	/** Renders the square picture with this width and height. */
	children: (size: number) => ReactNode;
}

/** Of the panel's height. */
const maxPictureShare = device.isTablet() ? 0.75 : 1;

/** A picture on its panel, its texts, and a button that leads on. */
export function BaseSlide({ title, details, buttonText, onPress, children }: BaseSlideProps) {
	const styles = useStyles();
	// Zero until the first `onLayout`, so `children` is called with size 0 at first and must cope
	// with it.
	const [panelSize, setPanelSize] = useState({ width: 0, height: 0 });
	// The smaller limit wins, so the square fits both ways. A tablet panel of 700 by 600 gives
	// min(700, 450) = 450, and a phone panel of 360 by 400 gives 360.
	const pictureSize = Math.min(panelSize.width, panelSize.height * maxPictureShare);
	return (
		<View style={styles.slide}>
			<View style={styles.header} />
			<CarouselDots variation={DotVariation.Trail} />
			<View style={styles.panel} onLayout={({ nativeEvent }) => setPanelSize(nativeEvent.layout)}>
				<View style={styles.texture}>
					<Texture width={panelSize.width} height={panelSize.height} />
				</View>
				<View>{children(pictureSize)}</View>
			</View>
			<View style={styles.texts}>
				<Heading level="subtitle" align="center">
					{title}
				</Heading>
				<Typography align="center" color="text" lineHeight="larger">
					{details}
				</Typography>
			</View>
			<ForwardButton label={buttonText} onPress={onPress} />
		</View>
	);
}

/**
 * The texture is positioned absolutely, so it takes no room and leaves the picture centred.
 * `overflow` cuts it off at the panel's rounded corners.
 */
const useStyles = buildThemedStyles((tokens) => ({
	slide: { flex: 1, padding: tokens["space-base"], paddingTop: 0, gap: tokens["space-base"] },
	header: { height: tokens["space-extravagant"] - tokens["space-base"] },
	panel: {
		flex: 1,
		alignItems: "center",
		justifyContent: "center",
		overflow: "hidden",
		borderRadius: 8,
		backgroundColor: tokens["color-surface--background"],
	},
	texture: { position: "absolute", top: 0, left: 0 },
	texts: { gap: tokens["space-small"], paddingVertical: tokens["space-small"] },
}));
