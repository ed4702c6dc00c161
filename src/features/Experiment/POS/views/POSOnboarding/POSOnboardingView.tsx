import { useCallback, useEffect, useState } from "react";
import { type MessageDescriptor, useIntl } from "react-intl";
import { type LayoutChangeEvent, Platform, View } from "react-native";
import {
	CarouselDots,
	DotVariation,
	ForwardButton,
	FullCarousel,
	FullCarouselProvider,
} from "@/components/FullCarousel";
import { Picture, type Shape } from "@/components/Picture";
import { open, POS_SIGN_UP_ROUTE } from "@/navigation/routes";
import { buildThemedStyles, Heading } from "@/tessaline";
import { POSLogoHeader } from "../../components/POSLogoHeader";
import { PosEvent, trackPosEvent } from "../../utils/posEvents";
import { messages } from "./messages";
import { clients, payingWithAndroid, payingWithIPhone, services } from "./pictures";

const MAX_PICTURE_SIZE_PX = 480;

const isIPhone = Platform.OS === "ios";
const openSignUp = () => void open(POS_SIGN_UP_ROUTE);

const slides = [
	<Slide
		key="payments"
		picture={isIPhone ? payingWithIPhone : payingWithAndroid}
		pictureLabel={isIPhone ? messages.acceptPaymentsIOSImage : messages.acceptPaymentsAndroidImage}
		title={messages.acceptPaymentsTitle}
		button={messages.slideNextButton}
	/>,
	<Slide
		key="services"
		picture={services}
		pictureLabel={messages.customizeIndustryItemsImage}
		title={messages.customizeIndustryItemsTitle}
		button={messages.slideNextButton}
	/>,
	<Slide
		key="clients"
		picture={clients}
		pictureLabel={messages.paymentsAndClientsImage}
		title={messages.paymentsAndClientsTitle}
		button={messages.slideGetStartedButton}
		onPress={openSignUp}
	/>,
];

/** Shows users invited to the point of sale what it does, before they sign up. */
export function POSOnboardingView() {
	useEffect(() => trackPosEvent(PosEvent.ViewedOnboarding), []);
	return (
		<>
			<POSLogoHeader />
			<FullCarouselProvider>
				<FullCarousel slides={slides} />
			</FullCarouselProvider>
		</>
	);
}

interface SlideProps {
	picture: readonly Shape[];
	pictureLabel: MessageDescriptor;
	title: MessageDescriptor;
	button: MessageDescriptor;
	onPress?: () => void;
}

function Slide({ picture, pictureLabel, title, button, onPress }: SlideProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const [pictureSize, setPictureSize] = useState(0);
	const measurePicture = useCallback(({ nativeEvent: { layout } }: LayoutChangeEvent) => {
		setPictureSize(Math.floor(Math.min(layout.width, layout.height, MAX_PICTURE_SIZE_PX)));
	}, []);
	return (
		<>
			<View style={styles.picture} onLayout={measurePicture}>
				{pictureSize ? (
					<Picture
						shapes={picture}
						grid={[320, 320]}
						width={pictureSize}
						height={pictureSize}
						accessibilityLabel={formatMessage(pictureLabel)}
					/>
				) : null}
			</View>
			<View style={styles.foot}>
				<Heading level="subtitle" align="center">
					{formatMessage(title)}
				</Heading>
				<CarouselDots variation={DotVariation.Basic} />
				<ForwardButton label={formatMessage(button)} onPress={onPress} />
			</View>
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	picture: {
		flex: 1,
		minHeight: 0,
		alignItems: "center",
		justifyContent: "center",
		margin: tokens["space-base"],
	},
	foot: { gap: tokens["space-large"], padding: tokens["space-base"] },
}));
