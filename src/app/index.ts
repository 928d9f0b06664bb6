/** Everything that the launch scene and the first overlays are made of. The rest comes with `game.ts`. */
import "../ui/alert";
import "../ui/LowScreen";
import "../ui/notice";
import "../ui/toast";
import "./overlays/LoadingView";
import "./overlays/Wait";
import "./scenes/Start";
