import { memo, type ReactNode, useMemo } from "react";
import { Platform, ScrollView, View, type ViewStyle } from "react-native";
import { buildThemedStyles, tokens } from "@/tessaline";
import type { CarouselMeasures } from "./useCarouselDimensions";
import { type CarouselScrollOptions, useCarouselScroll } from "./useCarouselScroll";

/** How many cards are rendered on each side of the visible one. The others are empty placeholders. */
const RENDERED_NEIGHBOURS = 3;

interface Props<Item extends { id: string }>
	extends Omit<CarouselMeasures, "numberOfCards">,
		CarouselScrollOptions<Item> {
	data: readonly Item[];
	/** Must be stable, or every card is rerendered. */
	renderItem: (item: Item) => ReactNode;
	accessibilityLabel: string;
	/** An additional card after the last item. */
	listFooterComponent?: ReactNode;
	showScrollIndicator?: boolean;
}

/** Browsers snap by CSS, phones by offsets. */
const snapStyles = Platform.select<Record<"row" | "card", object>>({
	web: { row: { scrollSnapType: "x mandatory" }, card: { scrollSnapAlign: "start" } },
	default: { row: {}, card: {} },
});

/**
 * A row of cards that snaps to one card at a time. The visible card stays in view when items are added, removed
 * or moved, and changes are applied only once the row has come to rest.
 */
export function Carousel<Item extends { id: string }>({
	ref,
	data,
	renderItem,
	accessibilityLabel,
	initialScrollIndex,
	listFooterComponent,
	showScrollIndicator = false,
	onVisibleItemChange,
	onDrag,
	getIndexAfterChange,
	...measures
}: Props<Item>) {
	const styles = useStyles();
	const { items, visibleIndex, lastIndex, dimensions, scrollViewRef, scrollProps } =
		useCarouselScroll({
			ref,
			newestItems: data,
			hasFooter: Boolean(listFooterComponent),
			measures,
			initialScrollIndex,
			onVisibleItemChange,
			onDrag,
			getIndexAfterChange,
		});
	const { cardWidth, headerWidth, footerWidth, multipleCardsVisible } = dimensions;
	/** The empty space before the first card. If cards are centred, that card is wider and fills the rest of `headerWidth`. */
	const leadingSpace = Math.min(headerWidth, tokens["space-base"]);

	const cardStyle: ViewStyle = useMemo(
		() => ({ width: cardWidth, ...snapStyles?.card }),
		[cardWidth],
	);
	const firstCardStyle = useMemo(
		() => ({ ...cardStyle, width: cardWidth + headerWidth - leadingSpace }),
		[cardStyle, cardWidth, headerWidth, leadingSpace],
	);
	const snapOffsets = useMemo(
		() => Array.from({ length: lastIndex + 1 }, (_, index) => index * cardWidth),
		[lastIndex, cardWidth],
	);
	const hasDots = showScrollIndicator && !multipleCardsVisible && items.length > 1;
	return (
		<View>
			<ScrollView
				ref={scrollViewRef}
				{...scrollProps}
				horizontal
				showsHorizontalScrollIndicator={false}
				accessibilityLabel={accessibilityLabel}
				decelerationRate="fast"
				bounces={false}
				snapToOffsets={snapOffsets}
				scrollEventThrottle={16}
				style={[snapStyles?.row, { scrollPaddingLeft: headerWidth } as ViewStyle]}
			>
				<View style={{ width: leadingSpace }} />
				{items.map((item, index) => (
					<CarouselCard
						key={item.id}
						item={Math.abs(index - visibleIndex) <= RENDERED_NEIGHBOURS ? item : undefined}
						// A memoized component can't have a type parameter.
						renderItem={renderItem as (item: { id: string }) => ReactNode}
						style={index === 0 ? firstCardStyle : cardStyle}
					/>
				))}
				{listFooterComponent ? (
					<View style={[styles.card, cardStyle]}>{listFooterComponent}</View>
				) : null}
				<View style={{ width: footerWidth }} />
			</ScrollView>
			{hasDots ? (
				<View style={styles.dots} testID="carouselScrollIndicator">
					{items.map(({ id }, index) => (
						<View
							key={id}
							testID="scrollDot"
							style={[styles.dot, index === visibleIndex && styles.currentDot]}
						/>
					))}
				</View>
			) : null}
		</View>
	);
}

interface CarouselCardProps {
	/** Undefined while the card is too far away to be seen. */
	item: { id: string } | undefined;
	renderItem: (item: { id: string }) => ReactNode;
	style: ViewStyle;
}

const CarouselCard = memo(function CarouselCard({ item, renderItem, style }: CarouselCardProps) {
	const styles = useStyles();
	return <View style={[styles.card, style]}>{item ? renderItem(item) : null}</View>;
});

const useStyles = buildThemedStyles(() => ({
	card: { paddingRight: tokens["space-small"], paddingVertical: tokens["space-slim"] },
	dots: { flexDirection: "row", justifyContent: "center" },
	dot: {
		width: 6,
		height: 6,
		borderRadius: 6,
		marginHorizontal: tokens["space-smallest"],
		backgroundColor: tokens["color-disabled--secondary"],
	},
	currentDot: { backgroundColor: tokens["color-interactive"] },
}));
