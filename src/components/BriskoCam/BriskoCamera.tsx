import { useEffect, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useConfirmBeforeBack } from "@/hooks/useConfirmBeforeBack";
import {
	type CameraDevice,
	type CameraHandle,
	type CameraProblem,
	type CameraSide,
	type FlashMode,
	useDeviceOrientation,
} from "@/platform/camera";
import type { PictureSize } from "@/platform/pictures";
import { buildThemedStyles, Text, tokens } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { CameraFrame } from "./CameraFrame";
import {
	DoneButton,
	ExitButton,
	FlashControl,
	ShutterButton,
	SwitchCameraControl,
} from "./controls/cameraButtons";
import { PhotoLimitWarning } from "./controls/PhotoLimitWarning";
import { ThumbnailPreview } from "./controls/ThumbnailPreview";
import { messages } from "./messages";
import type { PhotoAsset } from "./types";
import { usePhotoCapture } from "./usePhotoCapture";
import { useTakenPhotos } from "./useTakenPhotos";

interface BriskoCameraProps {
	/** The camera asks first if there are photos to lose. */
	onCancel: () => void;
	/** Called after each change of the photos, in the order in which they were taken. */
	onPhotos?: (photos: PhotoAsset[]) => void;
	/** Called with the photos in the order in which they were taken. */
	onDoneCapturing: (photos: PhotoAsset[]) => void;
	maxLimit: number;
	size: PictureSize;
}

const nextFlashMode: Record<FlashMode, FlashMode> = { off: "auto", auto: "on", on: "off" };

export function BriskoCamera({
	onPhotos,
	onCancel,
	onDoneCapturing,
	maxLimit,
	size,
}: BriskoCameraProps) {
	const styles = useStyles();
	const insets = useSafeAreaInsets();
	const cameraRef = useRef<CameraHandle>(null);
	const [device, setDevice] = useState<CameraDevice>();
	const [problem, setProblem] = useState<CameraProblem>();
	const [cameraSide, setCameraSide] = useState<CameraSide>("back");
	const [flashMode, setFlashMode] = useState<FlashMode>("off");
	const deviceOrientation = useDeviceOrientation();
	const { photos, photosInOrder, addPhoto, previewPhotos } = useTakenPhotos(onPhotos);
	/** "Done" was pressed. */
	const [isFinishing, setIsFinishing] = useState(false);
	const isFull = photos.length >= maxLimit;
	const allowBack = useConfirmBeforeBack({
		alwaysPreventBack: false,
		shouldShowAlert: photos.length > 0,
	});

	const { isCapturing, showShutterEffect, effectiveTorchOn, takePhoto } = usePhotoCapture({
		cameraRef,
		device,
		flashMode,
		onPhotoCaptured: addPhoto,
		onCaptureFailed: () => setIsFinishing(false),
	});
	const latestFinish = useLatest(() => {
		allowBack.current();
		onDoneCapturing(photosInOrder);
	});
	// A photo takes up to a second. If "Done" is pressed meanwhile, it waits for the photo.
	useEffect(() => {
		if (isFinishing && !isCapturing) latestFinish.current();
	}, [isFinishing, isCapturing]);

	// Photos taken before the error can still be used, and the other camera may work.
	if (problem && !photos.length) return <CameraError problem={problem} onCancel={onCancel} />;
	return (
		<View style={[styles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
			<View style={styles.bar}>
				<ExitButton onPress={onCancel} deviceOrientation={deviceOrientation} />
				{device?.hasFlash ? (
					<FlashControl
						flashMode={flashMode}
						onPress={() => setFlashMode(nextFlashMode[flashMode])}
						deviceOrientation={deviceOrientation}
					/>
				) : null}
				<SwitchCameraControl
					onPress={() => {
						setProblem(undefined);
						setCameraSide(cameraSide === "back" ? "front" : "back");
					}}
					deviceOrientation={deviceOrientation}
				/>
			</View>
			<View style={styles.picture}>
				{problem ? (
					<ProblemText problem={problem} />
				) : (
					<CameraFrame
						cameraRef={cameraRef}
						cameraSide={cameraSide}
						device={device}
						size={size}
						deviceOrientation={deviceOrientation}
						thumbnailUri={photos[0]?.thumbnailUri ?? photos[0]?.uri}
						capturedPhotosCount={photos.length}
						enableTorch={effectiveTorchOn}
						onEditPhoto={previewPhotos}
						onReady={setDevice}
						onProblem={setProblem}
					/>
				)}
				{showShutterEffect ? <View style={styles.shutter} /> : null}
			</View>
			<PhotoLimitWarning visible={isFull} />
			<View style={styles.bar}>
				<ThumbnailPreview
					capturedPhotos={photos}
					maxLimit={maxLimit}
					deviceOrientation={deviceOrientation}
					onPress={previewPhotos}
				/>
				<ShutterButton
					disabled={!device || Boolean(problem) || isCapturing || isFull}
					onPress={() => void takePhoto()}
				/>
				<DoneButton deviceOrientation={deviceOrientation} onPress={() => setIsFinishing(true)} />
			</View>
		</View>
	);
}

interface CameraErrorProps {
	problem: CameraProblem;
	onCancel: () => void;
}

export function CameraError({ problem, onCancel }: CameraErrorProps) {
	const styles = useStyles();
	const insets = useSafeAreaInsets();
	return (
		<View style={[styles.screen, { paddingTop: insets.top }]}>
			<View style={styles.bar}>
				<ExitButton onPress={onCancel} deviceOrientation="portrait" />
			</View>
			<ProblemText problem={problem} />
		</View>
	);
}

function ProblemText({ problem }: Pick<CameraErrorProps, "problem">) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	return (
		<View style={styles.problem}>
			<Text variation="critical" emphasis="strong" align="center">
				{formatMessage(messages[problem])}
			</Text>
		</View>
	);
}

const black = tokens["color-black"];

const useStyles = buildThemedStyles((theme) => ({
	screen: { flex: 1, backgroundColor: black },
	bar: {
		flexDirection: "row",
		alignItems: "center",
		justifyContent: "space-between",
		paddingHorizontal: theme["space-base"],
		paddingVertical: theme["space-small"],
	},
	picture: { flex: 1 },
	shutter: { ...StyleSheet.absoluteFill, backgroundColor: black, pointerEvents: "none" },
	problem: { flex: 1, justifyContent: "center", padding: theme["space-large"] },
}));
