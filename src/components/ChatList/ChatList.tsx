import {
	type ReactElement,
	type Ref,
	type RefObject,
	useCallback,
	useImperativeHandle,
	useLayoutEffect,
	useMemo,
	useRef,
	useState,
} from "react";
import { FlatList, StyleSheet, View, type ViewInstance } from "react-native";
import { Cell } from "./Cell";
import { useKeepPlace } from "./useKeepPlace";

export interface ChatListHandle {
	scrollToNewest(): void;
}

interface ChatListProps<Message> {
	ref?: Ref<ChatListHandle>;
	/** Oldest first. An unchanged message must be the same object, or its row is rerendered. */
	messages: readonly Message[];
	keyOf: (message: Message) => string;
	/** Must be stable while it renders the same. */
	renderMessage: (message: Message) => ReactElement;
	/** The key of the last message written here. It is scrolled to the top, so that its answer has the space below. */
	topKey?: string;
	/** Called when the user scrolls near the oldest message. */
	onOldestNear?: () => void;
	/** Shown above the oldest message. */
	header?: ReactElement;
	/** Called with whether the newest message is scrolled out of view. */
	onAway?: (isAway: boolean) => void;
	accessibilityLabel?: string;
}

interface RowProps {
	minHeight?: number;
	onHeight?: (height: number) => void;
	children: ReactElement;
}

function Row({ minHeight, onHeight, children }: RowProps) {
	const content = useRef<ViewInstance>(null);
	// Measured before the frame is painted, so that the content below doesn't jump.
	useLayoutEffect(() => onHeight?.(content.current?.offsetHeight ?? 0));
	return (
		<View style={{ minHeight }}>
			<View
				ref={content}
				collapsable={false}
				onLayout={onHeight && (({ nativeEvent }) => onHeight(nativeEvent.layout.height))}
			>
				{children}
			</View>
		</View>
	);
}

/** Keeps the position from the second newest message on, since the newest one grows while it is written. */
const keepOthers = { minIndexForVisible: 1 };
/** If the newest message is visible, the list scrolls to the next one. */
const keepAll = { minIndexForVisible: 0, autoscrollToTopThreshold: 40 };

/** Beyond this offset, the newest message counts as out of view. */
const AWAY = 200;

/** A list of messages with the newest at the bottom. It opens there, and keeps its position when messages arrive. */
export function ChatList<Message>({
	ref,
	messages,
	keyOf,
	renderMessage,
	topKey,
	onOldestNear,
	header,
	onAway,
	accessibilityLabel,
}: ChatListProps<Message>) {
	const list = useRef<FlatList<Message>>(null);
	const [height, setHeight] = useState(0);
	const [topHeight, setTopHeight] = useState(0);
	const newestFirst = useMemo(() => [...messages].reverse(), [messages]);

	const topAt = topKey ? newestFirst.slice(0, 2).findIndex((one) => keyOf(one) === topKey) : -1;
	const newestHeight = topAt < 0 ? undefined : Math.max(0, height - topAt * topHeight);
	const renderItem = useCallback(
		({ item, index }: { item: Message; index: number }) => (
			<Row
				minHeight={index === 0 ? newestHeight : undefined}
				onHeight={index <= 1 && keyOf(item) === topKey ? setTopHeight : undefined}
			>
				{renderMessage(item)}
			</Row>
		),
		[renderMessage, keyOf, topKey, newestHeight],
	);

	useLayoutEffect(() => {
		if (topKey) list.current?.scrollToOffset({ offset: 0, animated: false });
	}, [topKey]);
	useImperativeHandle(ref, () => ({
		scrollToNewest: () => list.current?.scrollToOffset({ offset: 0, animated: false }),
	}));
	const isAway = useRef(false);
	const tellAway = (offset: number) => {
		if (offset > AWAY === isAway.current) return;
		isAway.current = !isAway.current;
		onAway?.(isAway.current);
	};
	useKeepPlace(list as RefObject<FlatList | null>, topKey === undefined);

	return (
		<FlatList
			ref={list}
			inverted
			style={styles.list}
			CellRendererComponent={Cell}
			data={newestFirst}
			keyExtractor={keyOf}
			renderItem={renderItem}
			maintainVisibleContentPosition={topKey === undefined ? keepAll : keepOthers}
			ListFooterComponent={header}
			onEndReached={onOldestNear}
			onEndReachedThreshold={1}
			onScroll={onAway && (({ nativeEvent }) => tellAway(nativeEvent.contentOffset.y))}
			scrollEventThrottle={50}
			accessibilityLabel={accessibilityLabel}
			keyboardShouldPersistTaps="handled"
			keyboardDismissMode="interactive"
			onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
		/>
	);
}

const styles = StyleSheet.create({ list: { flex: 1 } });
