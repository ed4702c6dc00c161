import { Animated, Pressable, StyleSheet, View } from "react-native";
import { Drag } from "./Drag";
import type { DragProps } from "./Drag.types";
import { GalleryPage } from "./GalleryPage";
import type { GalleryImage } from "./types";
import type { useAnimatedStyles } from "./useAnimatedStyles";

interface GalleryPagesProps {
	/** The pictures as their opener knows them. */
	images: readonly GalleryImage[];
	/** The same with their current URLs. */
	renewedImages: readonly GalleryImage[];
	renewImage: (originalPath: string) => Promise<unknown>;
	activeIndex: number;
	/** The width of a page. */
	width: number;
	drag: Omit<DragProps, "children">;
	onTap: () => void;
	animatedStyles: Pick<ReturnType<typeof useAnimatedStyles>, "content" | "pages">;
}

/** The pictures side by side. They follow the finger, and a tap shows the current one alone. */
export function GalleryPages({
	images,
	renewedImages,
	renewImage,
	activeIndex,
	width,
	drag,
	onTap,
	animatedStyles,
}: GalleryPagesProps) {
	const renderPage = (originalImage: GalleryImage, index: number) => {
		// Each full picture takes much memory, so only the visible one and its neighbours are mounted.
		const isMounted = Math.abs(index - activeIndex) <= 1;
		return (
			<View
				key={`${index}-${originalImage.path}`}
				style={{ width }}
				aria-hidden={index !== activeIndex}
			>
				{isMounted ? (
					<GalleryPage
						image={renewedImages[index] ?? originalImage}
						onRenew={() => renewImage(originalImage.path)}
					/>
				) : null}
			</View>
		);
	};
	return (
		<Drag {...drag}>
			<Animated.View style={[StyleSheet.absoluteFill, styles.content, animatedStyles.content]}>
				<Pressable accessible={false} tabIndex={-1} onPress={onTap} style={styles.pages}>
					<Animated.View style={[styles.pages, animatedStyles.pages]}>
						{images.map(renderPage)}
					</Animated.View>
				</Pressable>
			</Animated.View>
		</Drag>
	);
}

const styles = StyleSheet.create({
	/** Hides the neighbouring pages while the current one shrinks. */
	content: { overflow: "hidden" },
	pages: { flex: 1, flexDirection: "row" },
});
