import { useIsFocused } from "@react-navigation/native";
import { useCallback, useEffect, useLayoutEffect, useState } from "react";
import { useSetBottomTabsAnimation } from "@/components/BottomTabs";
import type { CarouselHandle } from "@/components/Carousel";
import {
	type AppointmentDetails,
	cardOf,
	type MapMarker,
	markerOf,
} from "@/modules/AppointmentMap";
import type { Coordinates } from "@/platform/map";
import { useLatest } from "@/utils/useLatest";

interface Options {
	cards: readonly AppointmentDetails[];
	markers: readonly MapMarker[];
	day: string;
	isLoading: boolean;
	scrollToCard: CarouselHandle["scrollToIndex"];
}

/**
 * Keeps a day's cards and pins in sync: one appointment is selected, on its card and on its pin. It is
 * stored by its key, since the office adds and removes others meanwhile.
 */
export function useCarouselStateMachine({ cards, markers, day, isLoading, scrollToCard }: Options) {
	const [isOpen, setIsOpen] = useState(false);
	const [selectedKey, setSelectedKey] = useState<string>();
	/** A new object moves the map. */
	const [center, setCenter] = useState<Coordinates>();
	/** The pin that the open cards must not cover. */
	const [pinToReveal, setPinToReveal] = useState<Coordinates>();
	const latestOptionsRef = useLatest({ cards, scrollToCard, isOpen });

	const centerOn = useCallback((card: AppointmentDetails | undefined) => {
		const { latitude, longitude } = card?.location?.address.coordinates ?? {};
		if (latitude && longitude) setCenter({ latitude, longitude });
	}, []);
	const selectFirstCard = useCallback(() => {
		const { cards, isOpen, scrollToCard } = latestOptionsRef.current;
		const [firstCard] = cards;
		setSelectedKey(firstCard?.key);
		if (firstCard) scrollToCard({ index: 0, animated: false });
		if (isOpen) centerOn(firstCard);
	}, [centerOn]);

	// Another day begins with its first appointment, as soon as it is loaded.
	// biome-ignore lint/correctness/useExhaustiveDependencies: see above
	useLayoutEffect(() => {
		if (!isLoading) selectFirstCard();
	}, [day, isLoading, selectFirstCard]);

	const selectedIndex = cards.findIndex((card) => card.key === selectedKey);
	const isSelectedCardGone = selectedIndex < 0 && cards.length > 0;
	useLayoutEffect(() => {
		if (isSelectedCardGone) selectFirstCard();
	}, [isSelectedCardGone, selectFirstCard]);

	// The tab bar stays hidden while the next day loads, so that it doesn't flicker.
	const isEmpty = !isLoading && cards.length === 0;
	useEffect(() => {
		if (isEmpty) setIsOpen(false);
	}, [isEmpty]);
	useTabBarHiding(isOpen && !isEmpty);

	const selectedCard = cards[Math.max(0, selectedIndex)];
	const isCarouselVisible = isOpen && selectedCard !== undefined;
	return {
		isCarouselVisible,
		center,
		pinToReveal,
		focusedMarker: isCarouselVisible ? markerOf(selectedCard, markers) : undefined,
		onTapMarker: (marker: MapMarker) => {
			const tappedCard = cardOf(marker, cards);
			if (!tappedCard) return;
			setSelectedKey(tappedCard.key);
			scrollToCard({ index: cards.indexOf(tappedCard), animated: isOpen });
			setIsOpen(true);
			// The map moves only if the cards would cover the pin.
			setPinToReveal({ ...marker.coordinates });
		},
		onCarouselScroll: (visibleCard: AppointmentDetails) => {
			setSelectedKey(visibleCard.key);
			if (isOpen) centerOn(visibleCard);
		},
		onToggle: () => {
			if (!isOpen) centerOn(selectedCard);
			setIsOpen(!isOpen);
		},
	};
}

/** The tab bar is hidden only while this screen is focused. */
function useTabBarHiding(isHidden: boolean): void {
	const isFocused = useIsFocused();
	const setTabsAnimation = useSetBottomTabsAnimation();
	const animating = isHidden && isFocused;
	useEffect(() => {
		setTabsAnimation((state) => ({ ...state, animating }));
	}, [setTabsAnimation, animating]);
	useEffect(
		() => () => setTabsAnimation((state) => ({ ...state, animating: false })),
		[setTabsAnimation],
	);
}
