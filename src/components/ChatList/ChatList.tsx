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
import { FlatList, StyleSheet, View } from "react-native";
import { Cell } from "./Cell";
import { useKeepPlace } from "./useKeepPlace";

export interface ChatListHandle {
	scrollToNewest(): void;
}

interface ChatListProps<Message> {
	ref?: Ref<ChatListHandle>;
	/** Oldest first. One that hasn't changed must be the same object, or its row is drawn again. */
	messages: readonly Message[];
	keyOf: (message: Message) => string;
	/** Must be the same function as long as it draws the same. */
	renderMessage: (message: Message) => ReactElement;
	/**
	 * The key of the message that was last written here: it goes to the top of the view, and what answers it
	 * gets the rest.
	 */
	topKey?: string;
	/** When somebody nears the oldest one. */
	onOldestNear?: () => void;
	/** Stands above the oldest one. */
	header?: ReactElement;
	/** Whether the newest one has been scrolled out of sight. */
	onAway?: (isAway: boolean) => void;
	accessibilityLabel?: string;
}

interface RowProps {
	minHeight?: number;
	onHeight?: (height: number) => void;
	children: ReactElement;
}

function Row({ minHeight, onHeight, children }: RowProps) {
	const content = useRef<View>(null);
	// Before the frame is shown: what stands below must not jump.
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

/** The newest but one: the newest grows while it is written, and the others keep their place. */
const keepOthers = { minIndexForVisible: 1 };
/** Who looks at the newest sees the next one too. */
const keepAll = { minIndexForVisible: 0, autoscrollToTopThreshold: 40 };

/** From here on the newest message counts as out of sight. */
const AWAY = 200;

/** Messages, the newest at the lower end. It opens there, and stays where one reads while others come. */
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
