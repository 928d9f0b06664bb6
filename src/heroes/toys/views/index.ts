import "./UIToyDetailView";
import "./UIToyListItem";
import "./UIToyMergeListItem";
import "./UIToyMergePreview";
import "./UIToyMergeView";
import "./UIToyReceiveView";
import "./UIToySelectedView";
import "./UIToyView";
