import { useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, copyTextToClipboard, PressableRow, Typography } from "@/tessaline";
import { messages } from "./messages";

const COPIED_LABEL_MS = 2000;

/** The code, with a button that copies it and then says so for a moment. */
export function CopyCode({ code }: { code: string }) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const [isCopied, setIsCopied] = useState(false);
	useEffect(() => {
		if (!isCopied) return;
		const timer = setTimeout(() => setIsCopied(false), COPIED_LABEL_MS);
		return () => clearTimeout(timer);
	}, [isCopied]);
	const onPressCopyCode = () => {
		if (isCopied) return;
		copyTextToClipboard(code);
		setIsCopied(true);
	};
	return (
		<View style={styles.row}>
			<Typography fontFamily="display" fontWeight="extraBold" size="largest" color="green">
				{code}
			</Typography>
			<PressableRow onPress={onPressCopyCode} hitSlop={8} style={styles.copy}>
				<Typography fontFamily="display" fontWeight="bold" color="green">
					{formatMessage(isCopied ? messages.copied : messages.copy)}
				</Typography>
			</PressableRow>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: {
		flexDirection: "row",
		flexWrap: "wrap",
		alignItems: "center",
		justifyContent: "space-between",
		columnGap: tokens["space-base"],
	},
	copy: { minHeight: 48, justifyContent: "center" },
}));
