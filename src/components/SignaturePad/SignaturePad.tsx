import { useEffect, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { type LayoutRectangle, View } from "react-native";
import { UnconfirmedRequestNotice } from "@/components/UnconfirmedRequestNotice";
import { usePortraitOrientationLock } from "@/hooks/usePortraitOrientationLock";
import { SignatureCanvas, type SignatureCanvasHandle } from "@/platform/signature";
import {
	Announced,
	Button,
	buildThemedStyles,
	Text,
	useFreeSpace,
	useTessalineTheme,
} from "@/tessaline";
import { messages } from "./messages";
import { SignatureInfo, type SignatureInfoProps } from "./SignatureInfo";

interface SignatureObjectInfo extends SignatureInfoProps {
	objectId: string;
}

interface SignaturePadProps {
	/** Called with the drawing as a PNG data URL, or undefined if the user continues without one. */
	onConfirm: (signature?: string) => void;
	isRequired: boolean;
	/** The signature is being saved, or is saved: only "Clear" is enabled. */
	isLoading: boolean;
	objectInfo?: SignatureObjectInfo;
}

/**
 * The client signs with the phone held sideways, its top edge to the left. The screen itself stays in portrait mode.
 * Tablets may rotate it all the same: then the pad isn't turned, and begins anew.
 */
export function SignaturePad(props: SignaturePadProps) {
	usePortraitOrientationLock();
	const { width, height } = useFreeSpace();
	const isSideways = height > width;
	return <Pad key={String(isSideways)} isSideways={isSideways} {...props} />;
}

function Pad({
	isSideways,
	onConfirm,
	isRequired,
	isLoading,
	objectInfo,
}: SignaturePadProps & { isSideways: boolean }) {
	const styles = useStyles();
	const { tokens } = useTessalineTheme();
	const { formatMessage } = useIntl();
	const canvasRef = useRef<SignatureCanvasHandle>(null);
	const [status, setStatus] = useState<"initial" | "missing" | "drawn">("initial");
	const [size, setSize] = useState<LayoutRectangle>();

	const handleSignature = (signature?: string) => {
		if (isLoading) return;
		if (!signature && isRequired) setStatus("missing");
		else onConfirm(signature);
	};
	const clear = () => {
		canvasRef.current?.clear();
		setStatus("initial");
	};
	// A signature isn't valid for another amount. Clearing it is the effect's cleanup, since that only runs when the amount
	// changes, and not at the start, when a phone is still loading the canvas.
	// biome-ignore lint/correctness/useExhaustiveDependencies: clears when the amount changes
	useEffect(() => clear, [objectInfo?.cost]);
	const isMissing = status === "missing";

	return (
		<View
			testID="signaturePad"
			style={styles.pad}
			onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
		>
			<SignatureCanvas
				ref={canvasRef}
				isSideways={isSideways}
				penColor={tokens["color-base-lightBlue--600"]}
				onBegin={() => setStatus("drawn")}
				onRead={handleSignature}
			/>
			{size ? (
				<View style={[styles.controls, isSideways && sidewaysStyle(size)]}>
					<View style={styles.info}>{objectInfo ? <SignatureInfo {...objectInfo} /> : null}</View>
					<View style={styles.message}>
						{isLoading ? <UnconfirmedRequestNotice /> : null}
						{isMissing ? (
							<Announced>
								<Text variation="error" align="center">
									{formatMessage(messages.isEmpty)}
								</Text>
							</Announced>
						) : null}
						{status === "initial" ? (
							<Text align="center">{formatMessage(messages.initial)}</Text>
						) : null}
					</View>
					<View style={[styles.line, isMissing && styles.missing]} />
					<View style={styles.buttons}>
						{isRequired ? (
							<View />
						) : (
							<Button
								label={formatMessage(messages.skip)}
								type="tertiary"
								variation="cancel"
								fullWidth={false}
								onPress={() => handleSignature()}
							/>
						)}
						<View style={styles.right}>
							<Button
								label={formatMessage(messages.clear)}
								type="tertiary"
								variation="cancel"
								fullWidth={false}
								onPress={clear}
							/>
							<Button
								label={formatMessage(messages.confirm)}
								fullWidth={false}
								loading={isLoading}
								onPress={() => canvasRef.current?.read()}
							/>
						</View>
					</View>
				</View>
			) : null}
		</View>
	);
}

/** Rotated about its centre to cover the pad, and so as wide as the pad is high. */
const sidewaysStyle = ({ width, height }: LayoutRectangle) => ({
	width: height,
	height: width,
	left: (width - height) / 2,
	top: (height - width) / 2,
	transform: [{ rotate: "90deg" }],
});

const useStyles = buildThemedStyles((tokens) => ({
	pad: {
		flex: 1,
		overflow: "hidden",
		borderWidth: tokens["border-base"],
		borderColor: tokens["color-border"],
		borderRadius: tokens["radius-base"],
	},
	// Touches go to the canvas below.
	controls: {
		position: "absolute",
		width: "100%",
		height: "100%",
		padding: tokens["space-base"],
		pointerEvents: "box-none",
	},
	info: {
		position: "absolute",
		top: tokens["space-base"],
		left: tokens["space-base"],
		pointerEvents: "none",
	},
	message: { flex: 1, justifyContent: "center", pointerEvents: "none" },
	line: {
		height: tokens["border-base"],
		backgroundColor: tokens["color-border"],
		pointerEvents: "none",
	},
	missing: { backgroundColor: tokens["color-critical"] },
	buttons: {
		flexDirection: "row",
		justifyContent: "space-between",
		paddingTop: tokens["space-base"],
		pointerEvents: "box-none",
	},
	right: { flexDirection: "row", gap: tokens["space-base"], pointerEvents: "box-none" },
}));
