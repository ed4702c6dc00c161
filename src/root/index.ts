// Must come first: it prepares the phone's JavaScript environment. Modules run only when they are used.
import "expo";
import "@/platform/net/interruptedResponses";
import "@/platform/screenSharing/maskPictures";
import "./start";
