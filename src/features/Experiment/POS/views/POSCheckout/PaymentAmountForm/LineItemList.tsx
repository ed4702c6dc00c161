/*
 * Renders the form's services as rows below a header, with a button that adds another one. Only
 * the ids come in as props; a `LineItem` gets its position and finds its values in the surrounding
 * form by it. So `items` must have the same order as the form's `productsAndServices`.
 */
import { startTransition, useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { Button, buildThemedStyles, Text } from "@/tessaline";
import type { ServiceRow } from "../wizard";
import { LineItem } from "./LineItem";
import { messages } from "./messages";

interface Props {
	items: readonly Pick<ServiceRow, "id">[];
	onAddService: () => void;
	/** Just added: its name is typed next. */
	newestId?: string;
}

/** The rows of the first frame; the others follow in steps. */
const FIRST_ROW_COUNT = 8;
const ROWS_PER_STEP = 12;

/** The services to tick, each with a price that can be changed for this sale. */
export function LineItemList({ items, onAddService, newestId }: Props) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const [visibleRowCount, setVisibleRowCount] = useState(FIRST_ROW_COUNT);
	const showsAllRows = visibleRowCount >= items.length;
	// Each step renders, then asks for the next one as a transition, so that typing and taps can
	// interrupt it. With 30 items the count goes 8, 20, 32 and stops there, since 32 covers them
	// all. It never shrinks, and items added later start the steps again if they exceed it.
	useEffect(() => {
		if (!showsAllRows) startTransition(() => setVisibleRowCount(visibleRowCount + ROWS_PER_STEP));
	}, [showsAllRows, visibleRowCount]);
	return (
		<View testID="line-items" style={styles.list}>
			<View style={styles.header}>
				<Text variation="subdued">{formatMessage(messages.service)}</Text>
				<Text variation="subdued" align="end">
					{formatMessage(messages.price)}
				</Text>
			</View>
			{items.slice(0, visibleRowCount).map(({ id }, index) => (
				<LineItem key={id} index={index} isNewest={id === newestId} />
			))}
			<View style={styles.footer}>
				<Button
					type="tertiary"
					size="small"
					icon="add"
					fullWidth={false}
					label={formatMessage(messages.addService)}
					onPress={onAddService}
				/>
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	list: { width: "100%", gap: tokens["space-smallest"] },
	header: { flexDirection: "row", justifyContent: "space-between", paddingRight: 55 },
	footer: { alignItems: "flex-start" },
}));
