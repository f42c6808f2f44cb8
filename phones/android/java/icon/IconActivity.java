package icon;

import android.app.Activity;
import android.content.Intent;
import android.os.Bundle;

/**
 * What the app's icon starts. Started by it, the main activity would close all that lies above it: the card sheet or the
 * bank's page, to which drivers come back from their bank's app.
 */
public final class IconActivity extends Activity {
  @Override
  protected void onCreate(Bundle savedInstanceState) {
    super.onCreate(savedInstanceState);
    // With something below this the app runs, and comes into view as it was left.
    if (isTaskRoot()) startActivity(new Intent(getIntent()).setClassName(this, getPackageName() + ".MainActivity"));
    finish();
  }
}
