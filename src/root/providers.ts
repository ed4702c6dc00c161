import type { ComponentType, PropsWithChildren } from "react";
import { BriskoCamProvider } from "@/components/BriskoCam/BriskoCamProvider";
import { GalleryPreviewProvider } from "@/components/GalleryPreview/GalleryPreviewProvider";
import { AppReviewProvider } from "@/features/AppReview/context";
import { BriskoAIViewProvider } from "@/features/BriskoAI/context";
import { AttachmentFilesProvider } from "@/features/EmailCommunication/context";
import { GlobalMessagesProvider } from "@/features/GlobalBanner";
import { MoneyManagementProvider } from "@/features/MoneyManagement/context";
import { ApolloGQLProvider } from "@/graphql/clients/ApolloGQLProvider";
import { ApolloClientProvider } from "@/graphql/offline/ApolloClientProvider";
import { ApolloQueueLinkProvider } from "@/graphql/offline/ApolloQueueLinkProvider";
import { LogoutProvider } from "@/modules/Authentication/logout";
import { AuthenticationProvider } from "@/modules/Authentication/state";
import { DataPrefetchProvider } from "@/modules/DataPrefetch";
import { GlobalAddProvider } from "@/modules/GlobalAdd";
import { GeolocationProvider } from "@/modules/LocationTimers/GeolocationProvider";
import { DeepLinkProvider } from "@/navigation/links";
import { AccountProvider } from "@/providers/Account";
import { FormEditModeProvider, LazyStartupProvider, TovelProvider } from "@/providers/AppState";
import { AuthorizationProvider } from "@/providers/Authorization";
import { FileUploadProvider } from "@/providers/FileUpload/FileUploadProvider";
import { FlagExperimentProvider } from "@/providers/FlagExperiment";
import { FormSubmissionQueueProvider } from "@/providers/FormSubmissionQueue/FormSubmissionQueueProvider";
import { GlobalBannerProvider } from "@/providers/GlobalBanner";
import { LocalCacheProvider } from "@/providers/LocalCache";
import { NavigationDataProvider } from "@/providers/NavigationData";
import { NetInfoProvider } from "@/providers/NetInfo";
import { RemoteConfigProvider } from "@/providers/RemoteConfig";
import { RiskEvaluationProvider } from "@/providers/RiskEvaluation";
import { SessionProvider } from "@/providers/Session";
import { SessionStoreProvider } from "@/providers/SessionStore";
import { SetupWizardProvider } from "@/providers/SetupWizard";
import { TessalineProvider } from "@/providers/Tessaline";
import { UserProvider } from "@/providers/User";
import { DefaultIntlProvider } from "./DefaultIntlProvider";
import { GestureRoot } from "./GestureRoot";
import { SafeArea } from "./SafeArea";

/** Outermost first. A provider may only use those before it. */
export const providers: ComponentType<PropsWithChildren>[] = [
	NetInfoProvider,
	RemoteConfigProvider,
	AuthenticationProvider,
	SessionProvider,
	TovelProvider,
	ApolloQueueLinkProvider,
	ApolloGQLProvider,
	ApolloClientProvider,
	AccountProvider,
	UserProvider,
	FlagExperimentProvider,
	SetupWizardProvider,
	AuthorizationProvider,
	DefaultIntlProvider,
	FileUploadProvider,
	// Above the logout provider, so that a forced logout also renews the device-risk session.
	RiskEvaluationProvider,
	LogoutProvider,
	SessionStoreProvider,
	LocalCacheProvider,
	SafeArea,
	GlobalAddProvider,
	AppReviewProvider,
	AttachmentFilesProvider,
	FormSubmissionQueueProvider,
	TessalineProvider,
	GestureRoot,
	LazyStartupProvider,
	DataPrefetchProvider,
	MoneyManagementProvider,
	DeepLinkProvider,
	GeolocationProvider,
	FormEditModeProvider,
	GlobalMessagesProvider,
	GlobalBannerProvider,
	NavigationDataProvider,
	BriskoAIViewProvider,
	BriskoCamProvider,
	GalleryPreviewProvider,
];
