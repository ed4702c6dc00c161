import {
	createContext,
	type PropsWithChildren,
	useCallback,
	useContext,
	useMemo,
	useRef,
	useState,
} from "react";
import { BRISKO_CAM_ROUTE, navigateWhenReady } from "@/navigation/routes";
import { recordEvent } from "@/utils/analytics";
import { CameraBusyError, InvalidOptionsError } from "./errors";
import type { CameraOptions, PhotoAsset } from "./types";
import { useMobileMultiImageCaptureSplit } from "./useMobileMultiImageCaptureSplit";

const DEFAULT_MAX_PHOTOS = 10;

type OnPhotos = (photos: PhotoAsset[]) => void;

interface BriskoCam {
	/** Resolves with one session's photos, in the order taken; null if the user left without finishing. */
	openCamera: (
		options?: Partial<CameraOptions> & { onPhotos?: OnPhotos },
	) => Promise<PhotoAsset[] | null>;
	/** Passes the photos so far to the caller. */
	reportPhotos: OnPhotos;
	resolveCurrent: (photos: PhotoAsset[] | null) => void;
	cancelCurrent: () => void;
	isBusy: boolean;
}

const BriskoCamContext = createContext<BriskoCam | undefined>(undefined);
BriskoCamContext.displayName = "BriskoCamContext";

export function useBriskoCam(): BriskoCam {
	const camera = useContext(BriskoCamContext);
	if (!camera) throw new Error("useBriskoCam must be used within a BriskoCamProvider");
	return camera;
}

const recordCameraOpened = ({ source }: { source: string }) =>
	recordEvent({ name: "camera_opened", customAttributes: { source }, sendToAmplitude: true });

/** While the camera is open, or being opened. */
interface Session {
	onPhotos?: OnPhotos;
	/** Returns the photos to the caller of `openCamera`; undefined until the screen has opened. */
	returnPhotos?: (photos: PhotoAsset[] | null) => void;
}

/** Opens the app's camera from anywhere, and returns its photos to the caller. */
export function BriskoCamProvider({ children }: PropsWithChildren) {
	const isEnabled = useMobileMultiImageCaptureSplit();
	const [isBusy, setIsBusy] = useState(false);
	const sessionRef = useRef<Session>(undefined);

	const endSession = useCallback(() => {
		sessionRef.current = undefined;
		setIsBusy(false);
	}, []);

	const openCamera = useCallback<BriskoCam["openCamera"]>(
		async ({ maxLimit, imageQuality, telemetryTag, onPhotos } = {}) => {
			if (!isEnabled) return null;
			const options: CameraOptions = {
				maxLimit: maxLimit ?? DEFAULT_MAX_PHOTOS,
				imageQuality: imageQuality ?? "original",
				telemetryTag: telemetryTag ?? "unknown",
			};
			if (!Number.isInteger(options.maxLimit) || options.maxLimit < 1)
				throw new InvalidOptionsError("maxLimit must be a positive integer");
			if (sessionRef.current) throw new CameraBusyError();

			const session: Session = { onPhotos };
			sessionRef.current = session;
			setIsBusy(true);
			recordCameraOpened({ source: options.telemetryTag });
			try {
				await navigateWhenReady({ name: BRISKO_CAM_ROUTE, params: { options } });
			} catch (error) {
				endSession();
				throw error;
			}
			return new Promise((resolve) => {
				session.returnPhotos = (photos) => {
					resolve(photos);
					endSession();
				};
			});
		},
		[isEnabled, endSession],
	);

	const camera = useMemo<BriskoCam>(
		() => ({
			openCamera,
			reportPhotos: (photos) => sessionRef.current?.onPhotos?.(photos),
			resolveCurrent: (photos) => {
				if (isEnabled) sessionRef.current?.returnPhotos?.(photos);
			},
			cancelCurrent: () => sessionRef.current?.returnPhotos?.(null),
			isBusy,
		}),
		[openCamera, isEnabled, isBusy],
	);
	return <BriskoCamContext value={camera}>{children}</BriskoCamContext>;
}
