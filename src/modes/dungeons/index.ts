/** The page of dungeons, and what stands over a fight in one of them. */
import "./views/entries";
import "./views/UIBossKeyCount";
import "./views/UIBossKeyHelper";
import "./views/UIBossLevelHelper";
import "./views/UIBossLevelMask";
import "./views/UIBossView";
