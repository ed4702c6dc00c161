// It prepares the phone for scripts, and each module runs only when it is used.
import "expo";
import "@/platform/net/brokenAnswers";
import "@/platform/screenSharing/maskPictures";
import "./start";
