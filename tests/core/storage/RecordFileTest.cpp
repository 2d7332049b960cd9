/*
 * Checks how a record gets into a file and back. A LocalStorageDao keeps it as JSON in Base64 and
 * answers null, rather than throwing, when it finds nothing or cannot read what is there. DaoEmpty
 * offers the same calls without a file. The last test sends text through the gzip helpers with
 * buffers, limits and files that are too small.
 */
#include "core/storage/DaoEmpty.h"
#include "core/storage/GZipUtils.h"
#include "core/storage/LocalStorageDao.h"
#include "core/storage/LocalTest.h"

namespace core {
namespace {

struct Kite {
  std::string Color;
  int Tails = 0;
  std::vector<float> Lines;
};
DESCRIBE(Kite, Color, Tails, Lines)

using RecordFile = LocalTest;

TEST_F(RecordFile, HoldsTheRecordAsJsonInBase64) {
  LocalStorageDao<Kite> store(Folder, "/kite");
  EXPECT_EQ(store.Load(), nullptr);
  Kite kite{"red", 3, {0.5f, 2}};
  store.Save(kite);
  Folder.Finish();
  EXPECT_EQ(Content("kite"), engine::Base64Encode(R"({"Color":"red","Tails":3,"Lines":[0.5,2]})"));

  const auto read = LocalStorageDao<Kite>(Folder, "/kite").Load();
  ASSERT_TRUE(read);
  EXPECT_EQ(engine::describe::ToJson(*read), engine::describe::ToJson(kite));

  store.Remove();
  // Removing a record that is already gone is allowed and logs nothing.
  store.Remove();
  EXPECT_EQ(store.Load(), nullptr);
  EXPECT_THAT(Logged, testing::IsEmpty());
}

TEST_F(RecordFile, IsKeptWhenItCannotBeRead) {
  LocalStorageDao<Kite> store(Folder, "/kite");
  // Each content fails one step later than the one before: braces are not Base64, the JSON breaks
  // off, and a text stands where Tails needs a number.
  const std::string damaged[] = {"{}", engine::Base64Encode("{\"Tails\":"),
                                 engine::Base64Encode(R"({"Tails":"many"})")};
  for (const std::string& content : damaged) {
    Put("kite", content);
    EXPECT_EQ(store.Load(), nullptr) << content;
  }
  EXPECT_EQ(Logged.size(), 3u);
  Kite kite{"blue"};
  store.Save(kite);
  // Each damaged content keeps a name of its own, so the third does not overwrite the first.
  EXPECT_EQ(Content("kite.damaged"), damaged[0]);
  EXPECT_EQ(Content("kite.damaged-3"), damaged[2]);
  EXPECT_EQ(store.Load()->Color, "blue");
}

TEST(DaoEmptyTest, KeepsTheRecordWithoutAFile) {
  DaoEmpty<Kite> store;
  EXPECT_EQ(store.Load(), nullptr);
  Kite kite{"red"};
  store.Save(kite);
  EXPECT_EQ(store.Load()->Color, "red");
  store.Remove();
  EXPECT_EQ(store.Load(), nullptr);
}

TEST_F(RecordFile, CanBePacked) {
  const std::string text(200'000, 'x');
  char packed[4096];
  const auto size = gzip::Compress(text, packed);
  Write("packed", {packed, size});
  EXPECT_EQ(gzip::DecompressFile(Folder, "packed"), text);

  EXPECT_THROW(gzip::DecompressFile(Folder, "packed", 1000), engine::Error);
  // Gzip ends with 8 bytes of checksum and length, so 9 fewer bytes also cut into the packed data.
  Write("packed", {packed, size - 9});
  EXPECT_THROW(gzip::DecompressFile(Folder, "packed"), engine::Error);
  EXPECT_THROW(gzip::DecompressFile(Folder, "none"), engine::Error);
  EXPECT_THROW(gzip::Compress(text, std::span(packed, 20)), engine::Error);
}

}  // namespace
}  // namespace core
