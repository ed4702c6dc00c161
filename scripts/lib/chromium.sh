#!/bin/sh
# Starts the browser in REAL_CHROMIUM without the popups of its address bar. For each page they load two more
# invisible pages, which take as long as the app.
for each; do
	shift
	case $each in
	--disable-features=*) each="$each,WebUIOmniboxPopup,WebUIOmniboxAimPopup,WebUIOmniboxFullPopup" ;;
	esac
	set -- "$@" "$each"
done
exec "$REAL_CHROMIUM" "$@"
