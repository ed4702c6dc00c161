import { useMissingHeight } from "@/components/FullCarousel";
import { device } from "@/platform/device";
import { useFreeSpace } from "@/tessaline";

const MAX_SIZE_ON_TABLETS_PX = 500;
const MAX_SIZE_ON_PHONES_PX = 375;
const MAX_SHARE_OF_SCREEN_HEIGHT = 0.42;

/** An estimate for the slide's texts and buttons. */
const TEXTS_AND_BUTTONS_HEIGHT_PX = 400;
/** The picture isn't smaller because of that estimate. */
const MIN_ESTIMATED_SIZE_PX = 140;
/** The picture isn't smaller even if the texts don't fit. */
const MIN_SIZE_PX = 96;

/** The side of a slide's square picture: as large as the slide's texts allow. */
export function usePictureSize(): number {
	const { width, height } = useFreeSpace();
	const missingHeight = useMissingHeight();
	const estimatedSpace = Math.max(MIN_ESTIMATED_SIZE_PX, height - TEXTS_AND_BUTTONS_HEIGHT_PX);
	const maxSize = device.isTablet() ? MAX_SIZE_ON_TABLETS_PX : MAX_SIZE_ON_PHONES_PX;
	const size = Math.min(width, height * MAX_SHARE_OF_SCREEN_HEIGHT, estimatedSpace, maxSize);
	return Math.max(MIN_SIZE_PX, size - missingHeight);
}
