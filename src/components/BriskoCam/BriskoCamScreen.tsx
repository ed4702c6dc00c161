import { useEffect } from "react";
import { StatusBar } from "react-native";
import { usePortraitOrientationLock } from "@/hooks/usePortraitOrientationLock";
import { navigateBack, type ParamsOf, useParams } from "@/navigation/routes";
import { useGlobalBannerActions } from "@/providers/GlobalBanner";
import { TessalineThemeContextProvider } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { BriskoCamera } from "./BriskoCamera";
import { useBriskoCam } from "./BriskoCamProvider";
import { IMAGE_QUALITY_OPTIONS } from "./imageQuality";

/** The camera, in the dark theme, so that the picture stands out. */
export function BriskoCamScreen() {
	const { options }: Partial<ParamsOf<"BriskoCam">> = useParams("BriskoCam");
	const { resolveCurrent, cancelCurrent, reportPhotos } = useBriskoCam();
	usePortraitOrientationLock();
	useHideGlobalBannerWhileMounted();

	// However the screen is closed, the caller of `openCamera` must get a result.
	const latestCancel = useLatest(cancelCurrent);
	useEffect(() => () => latestCancel.current(), []);

	return (
		<TessalineThemeContextProvider dangerouslyOverrideTheme="dark">
			<StatusBar barStyle="light-content" />
			<BriskoCamera
				maxLimit={options?.maxLimit ?? 1}
				size={IMAGE_QUALITY_OPTIONS[options?.imageQuality ?? "original"]}
				onPhotos={reportPhotos}
				onCancel={navigateBack}
				onDoneCapturing={(photos) => {
					resolveCurrent(photos);
					navigateBack();
				}}
			/>
		</TessalineThemeContextProvider>
	);
}

function useHideGlobalBannerWhileMounted() {
	const { setManualHide } = useGlobalBannerActions();
	useEffect(() => {
		setManualHide(true);
		return () => setManualHide(false);
	}, [setManualHide]);
}
